// Lays pictures out on pages by their sizes alone, one after the other, so that neighbours share a page. The pages are
// filled afterwards, each by itself.
#pragma once

#include "engine/draw/Page.h"
#include "engine/draw/Skyline.h"
#include "engine/draw/Texture.h"

class PagePlan {
public:
    Texture add(int width, int height, double scale, Page::Source);

    std::vector<std::shared_ptr<Page>> pages;

private:
    std::shared_ptr<Page> shared;
    Skyline skyline;
};
