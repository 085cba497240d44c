// The categories of a lobby: upright tiles of 190 x 270 and the titles above their game lists.
#pragma once

#include "media/paint/Studio.h"

namespace lobby {

using namespace art;

enum class Category { hot, slot, casino, online, p2p, number, comingSoon };
constexpr Category categories[] = {Category::hot, Category::slot, Category::casino, Category::online, Category::p2p,
        Category::number, Category::comingSoon};

std::string englishName(Category category);
Layer categoryTile(Category category, const std::string& words, Size size = {190, 270});
Layer categoryTitle(Category category, const std::string& words, Size size = {420, 72});

// The motif alone, on a field of 190 x 200.
void drawMotif(Picture& p, Category category);

}  // namespace lobby
