#include "engine/view/window/sprite_item.h"

#include <QQuickWindow>

#include "engine/view/window/picture_reader.h"
#include "engine/view/window/text_pictures.h"

namespace Tessera {

SpriteItem::SpriteItem(QQuickItem* parent) : QQuickItem(parent) {
  setFlag(ItemHasContents);
  sprites_.pictureOfText = &TextPicture;
  sprites_.pictureOfSpeech = &SpeechPicture;
  sprites_.speechTip = SpeechTip();
  if (window()) SetAtlas(&PictureAtlas::Of(*window()));
}

SpriteItem::~SpriteItem() {
  SetAtlas(nullptr);
}

void SpriteItem::SetAtlas(PictureAtlas* atlas) {
  if (atlas_) atlas_->Remove(*this);
  atlas_ = atlas;
  if (atlas_) atlas_->Add(*this);
}

void SpriteItem::itemChange(ItemChange change, const ItemChangeData& data) {
  if (change == ItemSceneChange) SetAtlas(data.window ? &PictureAtlas::Of(*data.window) : nullptr);
  QQuickItem::itemChange(change, data);
}

double SpriteItem::PixelScale() const {
  return mapRectToScene({0, 0, 1, 1}).width() * window()->effectiveDevicePixelRatio();
}

void SpriteItem::Write(PictureAtlas& atlas) {
  before_.swap(corners_);
  const unsigned awaited = atlas.Awaited();
  WriteSprites(sprites_, PixelScale() * detail_, atlas, corners_);
  isWhole_ = atlas.Awaited() == awaited;
  if (corners_ != before_) update();
}

bool SpriteItem::IsReady() const {
  return isWhole_ || !PictureReader::Get().IsReading();
}

QSGNode* SpriteItem::updatePaintNode(QSGNode* old, UpdatePaintNodeData*) {
  auto* node = old ? static_cast<SpriteNode*>(old) : new SpriteNode;
  node->Show(corners_, atlas_->Texture());
  return node;
}

}  // namespace Tessera
