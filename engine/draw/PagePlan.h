// Lays pictures out on pages by their sizes alone, one after the other, so that neighbours share a page. The pages are
// filled afterwards, each by itself.
#pragma once

#include "engine/draw/Page.h"
#include "engine/draw/Skyline.h"
#include "engine/draw/Texture.h"

class PagePlan {
public:
    struct Piece {
        Rect part;  // of the picture, in its pixels
        Page::Source source;
    };

    Texture add(Size pixels, std::vector<Piece>, double scale);

    std::vector<std::shared_ptr<Page>> pages;

private:
    Texture addAlone(Size pixels, std::vector<Piece>, double scale);

    std::shared_ptr<Page> shared;
    Skyline skyline{Page::widest, Page::highest};
};
