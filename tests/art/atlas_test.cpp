// Builds atlas pages and their index as the art program does, and reads them as the game does.
#include "art/atlas.h"

#include <gtest/gtest.h>

#include <QDir>
#include <QTemporaryDir>

#include "engine/view/picture.h"

namespace Tessera {

namespace {

// Uses only channel values of 0 and 255. Pages store these exactly, but may round others.
QRgb ColourOf(int number) {
  const int mix = number % 7 + 1;
  return qRgb(mix & 1 ? 255 : 0, mix & 2 ? 255 : 0, mix & 4 ? 255 : 0);
}

// A box in the colour of its number, on a larger transparent canvas. The picture's origin is the upper left
// corner of the box. `drawn` counts how often the box is painted.
Art::Picture Box(const QString& family, int number, int* drawn = nullptr) {
  const int width = 10 + number * 53 % 300, height = 10 + number * 31 % 200;
  const auto draw = [=] {
    if (drawn) ++*drawn;
    QImage image(width + 100, height + 60, QImage::Format_ARGB32_Premultiplied);
    image.fill(Qt::transparent);
    for (int y = 0; y < height; ++y)
      for (int x = 0; x < width; ++x) image.setPixel(70 + x, 20 + y, ColourOf(number));
    return image;
  };
  return {family + QString("/Box %1").arg(number), family, draw, QPointF(70, 20)};
}

}  // namespace

TEST(Atlas, KeepsEveryPictureWholeAndInPlace) {
  QTemporaryDir folder;
  Art::Catalogue catalogue;
  for (int i = 0; i < 400; ++i) catalogue.push_back(Box("Many", i));  // more than one page can hold
  catalogue.push_back(Box("Few/One", 400));
  catalogue.push_back(Box("Few/One", 401));
  catalogue.back().trim = false;
  catalogue.back().border = QMargins(1, 2, 3, 4);
  ASSERT_TRUE(Art::BuildAtlas(catalogue, {{"Many", "a"}, {"Few/One", "b"}}, folder.path()));

  Pictures pictures;
  ASSERT_TRUE(pictures.Load(folder.path().toStdString()));
  ASSERT_EQ(pictures.All().size(), catalogue.size());
  std::map<int, QImage> pages;
  for (size_t i = 0; i < catalogue.size(); ++i) {
    const Picture* picture = pictures.Find(catalogue[i].name.toStdString());
    ASSERT_TRUE(picture) << i;
    const PicturePage& page = pictures.Pages().at(size_t(picture->page));
    EXPECT_EQ(page.family, catalogue[i].family.toStdString());
    QImage& image = pages[picture->page];
    if (image.isNull()) image = QImage(QString::fromStdString(page.file.string()));
    const QRect area(picture->x, picture->y, picture->width, picture->height);
    ASSERT_TRUE(image.rect().contains(area)) << i;
    EXPECT_EQ(image.size(), QSize(page.width, page.height));

    // The box begins at the picture's origin. Trimmed pictures keep a transparent border.
    const QPoint origin = area.topLeft() + QPoint(int(picture->originX), int(picture->originY));
    ASSERT_EQ(image.pixel(origin), ColourOf(int(i))) << i;
    ASSERT_EQ(qAlpha(image.pixel(origin - QPoint(1, 1))), 0) << i;
    if (!catalogue[i].trim) continue;
    ASSERT_EQ(image.pixel(area.bottomRight() - QPoint(2, 2)), ColourOf(int(i))) << i;
    ASSERT_EQ(qAlpha(image.pixel(area.bottomRight() - QPoint(1, 1))), 0) << i;
    ASSERT_EQ(picture->cutX + picture->originX, 70) << i;
  }
  const Picture* patch = pictures.Find("Few/One/Box 401");
  EXPECT_EQ(patch->width, patch->fullWidth);
  EXPECT_EQ(std::tuple(patch->left, patch->top, patch->right, patch->bottom), std::tuple(1, 2, 3, 4));
}

TEST(Atlas, RedrawsOnlyChangedFamilies) {
  QTemporaryDir folder;
  int first = 0, second = 0;
  const Art::Catalogue catalogue{Box("First", 1, &first), Box("Second", 2, &second)};
  ASSERT_TRUE(Art::BuildAtlas(catalogue, {{"First", "a"}, {"Second", "a"}}, folder.path()));
  ASSERT_TRUE(Art::BuildAtlas(catalogue, {{"First", "a"}, {"Second", "b"}}, folder.path()));
  EXPECT_EQ(std::pair(first, second), std::pair(1, 2));

  for (const char* other : {"holiday.jpg", "download.part"})
    ASSERT_TRUE(QFile::copy(folder.filePath("index.txt"), folder.filePath(other)));
  QFile::remove(folder.filePath("First.webp"));
  ASSERT_TRUE(Art::BuildAtlas(catalogue, {{"First", "a"}, {"Second", "b"}}, folder.path()));
  EXPECT_EQ(std::pair(first, second), std::pair(2, 2));

  ASSERT_TRUE(Art::BuildAtlas({catalogue[0]}, {{"First", "a"}}, folder.path()));
  EXPECT_EQ(QDir(folder.path()).entryList({"Second*"}).size(), 0);
  EXPECT_EQ(QDir(folder.path()).entryList({"holiday.jpg", "download.part"}).size(), 2)
      << "files that the art program didn't make stay";
  Pictures pictures;
  ASSERT_TRUE(pictures.Load(folder.path().toStdString()));
  EXPECT_EQ(pictures.All().size(), 1u);

  QFile::remove(folder.filePath("index.txt"));
  ASSERT_TRUE(QFile::copy(folder.filePath("First.part"), folder.filePath("index.txt")));
  EXPECT_FALSE(Art::BuildAtlas(catalogue, {{"First", "a"}}, folder.path()))
      << "an index.txt from another program isn't overwritten";
}

}  // namespace Tessera
