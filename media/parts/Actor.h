// Draws a person in any pose, from head to foot or from head to waist. The clothes bend with the trunk, and the places
// of the elbows are computed from those of the hands.
#pragma once

#include "media/parts/Shades.h"
#include "media/parts/Folk.h"

namespace art {

struct Actor {
    Face face;
    Hair hair = {};
    double tilt = 0;          // how far the head leans to the right
    // The place of the hips, counted from the pit of the neck. All lengths here are in half widths of the face.
    Point hips{0, 4.6};
    double shoulderDrop = 0;  // how much lower the right shoulder is
    double spineBow = 0;      // how far the spine bows to the right
    double build = 1;         // how broad the body is

    double u() const { return face.size; }
    Point neck() const;                     // the pit of the neck
    // A point of the trunk: x is -1 and 1 at its sides, y is 0 at the neck and 1 at the hips.
    Point at(double x, double y) const;
    Point shoulder(double side) const;
    double armWidth() const;
    // The outline of cloth on the trunk, from `neckline` down to `hem`. The ends of the neckline lie at the trunk's
    // sides. With a `skirt`, the outline goes on through these points below the hips.
    Shape covering(const Line& neckline, double hem = 1, double loose = 1.03, const Line& skirt = {}) const;
};

// A neckline that covers the shoulders and closes at the throat.
inline const Line toTheThroat{{-.98, .03}, {-.66, -.012}, {-1.2, -.09, corner}, {0, -.07}, {1.2, -.09, corner}, {.66, -.012}, {.98, .03}, {1.08, .14}};

enum class Grasp { open, closed, pinching, none };

struct ArmPose {
    double side;               // -1 for the arm on the left, 1 for the other
    Point hand;                // the wanted place of the wrist, in half widths of the face from the neck
    double bow = 1;            // 1: the elbow points outwards and down; -1: inwards and up
    double turn = 0;           // how far the hand is turned against the forearm
    Grasp grasp = Grasp::open;
    double sleeve = 0;         // how much of the arm the sleeve covers
    double flare = 1;          // how wide the sleeve opens
    Hue cloth = hue::red;
    Colour cuff{0, 0};
    double thumb = 0;          // 1 or -1: the thumb's side, as in `Hand`; 0: the upper side
    Colour glove{0, 0};        // the colour of a glove that reaches above the elbow; transparent: no glove
    // The arm's length, compared with the usual one; below 1 if the arm points towards the viewer or away.
    double length = 1;
};

Joints jointsOf(const Actor& who, const ArmPose& pose);  // shoulder, elbow and wrist
Hand handOf(const Actor& who, const ArmPose& pose);
void drawArm(Figure& figure, const Actor& who, const ArmPose& pose);

// Neck, shoulders and chest in one piece of skin, and the hair behind them.
void body(Figure& figure, const Actor& who);
void head(Figure& figure, const Actor& who, const Drawing& within = {});

// One leg from the hip over the knee to the ankle.
Shape leg(Point hip, Point knee, Point ankle, double width);
void shoe(Figure& figure, Point ankle, double angle, double length, const Hue& leather);

}  // namespace art
