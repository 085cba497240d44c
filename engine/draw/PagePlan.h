// Decides where pictures lie on pages. It only needs their sizes; the pages are painted later. Pictures of one group
// that are added one after another share a page.
#pragma once

#include "engine/draw/Page.h"
#include "engine/draw/Skyline.h"
#include "engine/draw/Texture.h"

#include <map>

class PagePlan {
public:
    struct Piece {
        Rect part;  // a part of the picture, in its pixels
        Page::Source source;
    };

    Texture add(Size pixels, std::vector<Piece>, double scale, int group = 0);

    std::vector<std::shared_ptr<Page>> pages;

private:
    Texture addAlone(Size pixels, std::vector<Piece>, double scale);

    struct Shared {
        std::shared_ptr<Page> page = {};
        Skyline skyline{Page::widest, Page::highest};
    };
    std::map<int, Shared> groups;  // for each group, the page that takes its next pictures
};
