// Draws the scenes of `Scene.h` as the client would, with the display tree: each picture is a node of its own.
#pragma once

#include "engine/draw/Canvas.h"

#include <memory>

class TreeDrawing {
public:
    TreeDrawing(bool resting, const Texture& atlas);
    ~TreeDrawing();
    const Canvas& frame();  // moves the scene and fills the vertices

private:
    struct State;
    std::unique_ptr<State> state;
};
