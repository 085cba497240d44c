// The pictures that a node really draws, which may differ from what the node's state says.
#pragma once

#include "engine/display/Stage.h"
#include "engine/draw/Texture.h"
#include "records/skins/Picture.h"

class Painting {
public:
    explicit Painting(const Node&);

    // Whether a picture covers the middle of the cell; if `with` is given, whether this picture does.
    bool covers(const Area& cell, const Texture& with = {}) const;
    bool inShade() const;  // whether something is drawn darker than its picture

private:
    Canvas canvas;
};
