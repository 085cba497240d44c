// What a node really hands to the driver, whatever it believes that it shows.
#pragma once

#include "engine/display/Stage.h"
#include "engine/draw/Texture.h"
#include "records/skins/Picture.h"

class Painting {
public:
    explicit Painting(const Node&);

    // Something, or this picture, lies over the cell's middle.
    bool covers(const Area& cell, const Texture& with = {}) const;
    bool inShade() const;  // white would be grey there

private:
    Canvas canvas;
};
