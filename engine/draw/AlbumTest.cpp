/*
 * Checks that an album offers a page as soon as it is full, but none whose pictures are gone.
 */
#include "engine/draw/Page.h"
#include "engine/draw/Texture.h"

#include <gtest/gtest.h>

TEST(Album, OffersFullPagesBeforeTheyAreShown) {
    while (fullPages::take()) {}
    auto album = std::make_unique<Album>();
    std::vector<Texture> textures;
    for (int i = 0; i < 5; ++i) textures.push_back(album->add(Pixels(1000, 1000)));  // four fit on a page
    EXPECT_EQ(fullPages::take(), textures[0].page());
    EXPECT_FALSE(fullPages::take());

    album.reset();  // nothing more will be added
    // The fifth picture was the only one on the second page.
    textures.pop_back();
    EXPECT_FALSE(fullPages::take()) << "of a picture that nobody holds any more";
}
