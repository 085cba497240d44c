// A roulette wheel seen from the player's side of the table.
#pragma once

#include "media/paint/Figure.h"

namespace art {

struct TiltedWheelLook {
    int pockets;  // the number of pockets, including the zero
    const Tones& metal;
    Tones rim, cone;  // colours from the light to the dark side
    uint32_t red, black, zero;
};

class TiltedWheel {
public:
    TiltedWheel(Figure& picture, const TiltedWheelLook& look, Point centre, double radius);

    void wholeWheel();  // rim, track and pockets
    void ball(int pocket);
    void cross();  // the handle in the middle, with four arms

private:
    // `distance` is a share of the wheel's radius; `sink` is how deep the point lies below the rim.
    Point at(double angle, double distance, double sink = 0) const;
    Shape disc(double distance, double sink = 0) const;
    Shape band(double distance, double width, double sink) const;
    Shape wedge(double from, double to, double outer, double inner) const;

    void rim();
    void track();
    void pockets();
    void numbers();
    void cone();

    Figure& p;
    const TiltedWheelLook& look;
    const Point centre;
    const double radius;
    const double step;  // the angle from one pocket to the next
    const Matter metal;
};

void tiltedWheel(Figure&, const TiltedWheelLook&, Point centre, double radius, int pocketOfBall);

}  // namespace art
