// The limit of what can be reached: the scenes of `Scene.h` drawn by one hand-written loop that fills one vertex
// buffer, clip rectangles left to the shader. It is compiled for this very machine, with every liberty in arithmetic.
#pragma once

#include <memory>

class Limit {
public:
    explicit Limit(bool resting);
    ~Limit();
    int frame();  // moves the scene and fills the vertices; how many quads it would draw, with one call

private:
    struct State;
    std::unique_ptr<State> state;
};
