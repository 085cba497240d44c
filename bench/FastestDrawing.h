// The fastest way that we know to draw the scenes of `Scene.h`: a hand-written loop fills one vertex buffer, and the
// shader does the clipping. It is compiled for the machine on which it runs, with relaxed rules for arithmetic.
#pragma once

#include <memory>

class FastestDrawing {
public:
    explicit FastestDrawing(bool resting);
    ~FastestDrawing();
    int frame();  // moves the scene, fills the vertices and returns how many quads they make

private:
    struct State;
    std::unique_ptr<State> state;
};
