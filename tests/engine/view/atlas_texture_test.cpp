// Tests how changes to the atlas are collected while nothing is drawn, for example while a screen covers the
// fight.
#include "engine/view/window/atlas_texture.h"

#include <gtest/gtest.h>

namespace Tessera {
namespace {

constexpr AtlasPlan::Region At(int x) {
  return {x, 1, 30, 30};
}

TEST(AtlasTexture, UploadsOnlyPicturesThatAreStillThereInTheNextFrame) {
  AtlasTexture::Change change;
  const QImage newcomer(32, 32, QImage::Format_ARGB32_Premultiplied);
  change.Add({.size = {256, 256}, .moves = {{At(1), At(33)}}});
  for (const int place : {64, 96}) change.Upload({{place, 0}, newcomer});
  change.Add({.size = {256, 256}, .moves = {{At(33), At(129)}, {At(97), At(1)}}});

  ASSERT_EQ(change.moves.size(), 1u) << "both moves become one, from the place in the last drawn frame";
  EXPECT_EQ(change.moves[0].from.x, 1);
  EXPECT_EQ(change.moves[0].to.x, 129);
  ASSERT_EQ(change.arrivals.size(), 1u) << "the other picture has lost its place";
  EXPECT_EQ(change.arrivals[0].place, QPoint(0, 0));
}

}  // namespace
}  // namespace Tessera
