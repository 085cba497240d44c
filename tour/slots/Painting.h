// What a node really draws, which may differ from what its state says.
#pragma once

#include "engine/display/Stage.h"
#include "engine/draw/Texture.h"
#include "records/skins/Picture.h"

class Painting {
public:
    explicit Painting(const Node&);

    // Whether something, or this picture, lies over the cell's middle.
    bool covers(const Area& cell, const Texture& with = {}) const;
    bool inShade() const;  // whether something is drawn darker than its picture

private:
    Canvas canvas;
};
