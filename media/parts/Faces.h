// Draws human faces, lit from the left. Draw hair, hats and masks over them.
#pragma once
#include "media/paint/Figure.h"
#include "media/parts/Motion.h"

namespace art {

// A feeling, which shows all over the face. With `plain`, only `smile`, `frown` and `closed` show feelings.
enum class Mood { plain, laughing, shouting, sly, scowling };
// `usual` is the common shape. Even with `usual`, people differ a little. These differences are computed from the
// colours of the face, so a person looks the same in every picture.
enum class Skull { usual, round, square, slender, heart };
enum class Nose { usual, straight, snub, hooked, broad };
enum class EyeCut { usual, almond, round, narrow, drooping };

struct Face {
    Point centre;  // lies between the eyes and the nose
    double size;   // half the width of the face
    Colour skin = 0xffcfa6;
    Colour blush = 0xff7a70;
    Colour lips = 0xd83850;
    Colour iris = 0x2f9ae0;
    Colour lashes = 0x2a1018;
    Colour lidColour = 0xb87888;
    double eyeSize = 1;
    double closed = 0;  // how far both eyes are closed
    double smile = .5;  // 0 is calm, above .5 teeth show, 1 is a broad smile
    bool man = false;   // a man has stronger jaw and brows, no colour on the eyelids and little on the lips

    // The shape of a person's face:
    Skull skull = Skull::usual;
    Nose nose = Nose::usual;
    EyeCut eyes = EyeCut::usual;
    double jaw = 1;     // how wide the jaw is
    double chin = 0;    // how much longer the chin is, in half widths of the face
    double slant = 0;   // how much higher the eyes' outer corners lie than the inner ones, in half widths of the face
    double brows = 1;   // how far the brows arch
    double mouth = 1;   // how wide the mouth is

    // The expression at one moment:
    Mood mood = Mood::plain;
    double turn = .2;   // how far the head is turned to the right; from .3 on a half profile
    double nod = 0;     // how far the head is bent down
    Point gaze = {};    // how far the eyes look away from the player, as shares of the iris
    double frown = 0;   // 1 is stern, -1 touched
    double wry = 0;     // how much higher the mouth ends on the right
    double wing = 1;    // how long the tips of a woman's lashes are
    double rouge = 0;   // red stage make-up, from the cheeks up around the eyes
};

// The turn of a head during an animation: `aside` at both ends, and nearly towards the player in the middle.
inline double glance(double aside, double phase) { return aside * (1 - .8 * pulse(phase)); }

Shape headShape(const Face& face);
Colour shadeOf(const Face& face);  // the colour of shade on the face's skin
// A point on the head, in half widths of the face. When the head turns, points in its middle move most, and the outline
// stays.
Point onHead(const Face& face, double x, double y);
void face(Figure& figure, const Face& face);
void neck(Figure& figure, const Face& face, double shoulderY, double width);

// While this object exists, everything drawn on the figure leans to the right about the face's middle. Use it for a
// head with its beard and hat.
class Leaning {
public:
    Leaning(Figure& figure, const Face& face, double angle);
    ~Leaning() { canvas.useUnits(upright); }
    Leaning(const Leaning&) = delete;
    Leaning& operator=(const Leaning&) = delete;

private:
    Layer& canvas;
    cairo_matrix_t upright;
};

// A soft spot of colour, for light, shade and blush on skin.
Drawing dab(Point at, double halfWidth, double halfHeight, Colour colour, double turn = 0);

}  // namespace art
