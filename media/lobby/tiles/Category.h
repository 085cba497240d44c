// The categories of a lobby: upright tiles of 190 x 270 and the titles above their game lists.
#pragma once

#include "media/paint/Figure.h"

namespace art {

enum class Category { hot, slot, casino, online, p2p, number, comingSoon };
constexpr Category categories[] = {Category::hot, Category::slot,   Category::casino,    Category::online,
                                   Category::p2p, Category::number, Category::comingSoon};

std::string englishName(Category category);
void categoryTile(cairo_t* c, Category category, const std::string& words, Size size);
void categoryTitle(cairo_t* c, Category category, const std::string& words, Size size);

// The motif alone, on a field of 190 x 200.
void drawMotif(Figure& p, Category category);

}  // namespace art
