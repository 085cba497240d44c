// Somebody from the waist or the feet up, in any pose: the trunk bends and its clothes follow, arms find their elbows.
#pragma once

#include "media/parts/Shades.h"
#include "media/parts/Folk.h"

namespace art {

struct Actor {
    Face face;
    Hair hair = {};
    double tilt = 0;          // of the head, to the right
    Point hips{0, 4.6};       // from the pit of the neck, in half widths of the face, like all that follows
    double shoulders = 0;     // how much lower the right one is
    double belly = 0;         // how far the spine bows to the right
    double build = 1;         // breadth

    double u() const { return face.size; }
    Point neck() const;                     // the pit of the neck
    Point at(double x, double y) const;     // on the trunk: x -1 and 1 are its sides, y 0 is the neck and 1 the hips
    Point shoulder(double side) const;
    double armWidth() const;
    // Cloth from a neckline, whose ends lie at its sides, down to the hem. With a skirt it doesn't end at the hips, but
    // runs on over those points.
    Shape covering(const Line& neckline, double hem = 1, double loose = 1.03, const Line& skirt = {}) const;
};

// A neckline that covers the shoulders and closes at the throat.
inline const Line toTheThroat{{-.98, .03}, {-.66, -.012}, {-1.2, -.09, corner}, {0, -.07}, {1.2, -.09, corner}, {.66, -.012}, {.98, .03}, {1.08, .14}};

enum class Grasp { open, closed, pinching, none };

struct Reach {
    double side;               // -1 is the arm on the left
    Point hand;                // where the wrist shall be, in half widths of the face from the neck
    double bow = 1;            // 1: the elbow points outwards and down, -1: inwards and up
    double turn = 0;           // of the hand against the forearm
    Grasp grasp = Grasp::open;
    double sleeve = 0;         // how much of the arm is covered
    double flare = 1;          // of the sleeve
    Hue cloth = hue::red;
    Colour cuff{0, 0};
    double thumb = 0;          // 1 and -1: its side, as in `Hand`; 0: the upper one
    Colour glove{0, 0};        // up to above the elbow; transparent: none
    double bones = 1;          // foreshortened below 1
};

Bend bones(const Actor& who, const Reach& reach);
Hand handOf(const Actor& who, const Reach& reach);
void reach(Figure& figure, const Actor& who, const Reach& reach);

void body(Figure& figure, const Actor& who);  // neck, shoulders and chest in one piece of skin; and hair behind them
void head(Figure& figure, const Actor& who, const Drawing& within = {});

// One leg from the hip over the knee to the ankle.
Shape leg(Point hip, Point knee, Point ankle, double width);
void shoe(Figure& figure, Point ankle, double way, double length, const Hue& leather);

}  // namespace art
