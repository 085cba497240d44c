// The scenes of `Scene.h` as the client would show them, in our display tree: a node for each picture, moved one by
// one.
#pragma once

#include "engine/draw/Canvas.h"

#include <memory>

class Tree {
public:
    Tree(bool resting, const Texture& atlas);
    ~Tree();
    const Canvas& frame();  // moves the scene and fills the vertices

private:
    struct State;
    std::unique_ptr<State> state;
};
