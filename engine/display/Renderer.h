// Draws a tree of nodes from the lowest to the topmost, and passes place, transparency, tone and clip down to the
// children.
#pragma once

#include "engine/draw/Canvas.h"

class Node;

class Renderer {
public:
    explicit Renderer(Canvas& canvas) : canvas(canvas) {}
    void draw(const Node& root, Size stage, double pixelsPerUnit);

private:
    void draw(const Node&, const Canvas::Pen& above);
    static Transform transformOf(const Node&, const Transform& above);
    void drawWith(const Canvas::Pen&, const Node&);
    void drawChildren(const Canvas::Pen&, const Node&);
    void drawRare(const Node&, const Canvas::Pen& above, float alpha);
    void drawHalo(const Node&, const Canvas::Pen& above);

    Canvas& canvas;
};
