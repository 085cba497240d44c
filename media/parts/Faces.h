// Human faces, lit from the left. Hair, hats and masks are laid over them by the figure they belong to.
#pragma once
#include "media/paint/Figure.h"
#include "media/parts/Motion.h"

namespace art {

// What somebody feels, from hair line to chin. With `plain` only smile, frown and closed eyes tell it.
enum class Mood { plain, laughing, shouting, sly, scowling };
// `born` is the common shape. Small differences always follow from a face's colours, so that people differ, but each
// looks the same in every picture.
enum class Skull { born, round, square, slender, heart };
enum class Nose { born, straight, snub, hooked, broad };
enum class EyeCut { born, almond, round, narrow, drooping };

struct Face {
    Point centre;  // between the eyes and the nose
    double size;   // half the width of the face
    Colour skin = 0xffcfa6;
    Colour blush = 0xff7a70;
    Colour lips = 0xd83850;
    Colour iris = 0x2f9ae0;
    Colour lashes = 0x2a1018;
    Colour lidColour = 0xb87888;
    double eyeSize = 1;
    double closed = 0;  // both eyes
    double smile = .5;  // 0 calm, above .5 with teeth, 1 broad
    bool man = false;   // stronger jaw and brows, no colour on lids, little on lips

    // What tells one person from another.
    Skull skull = Skull::born;
    Nose nose = Nose::born;
    EyeCut eyes = EyeCut::born;
    double jaw = 1;     // its width
    double chin = 0;    // how much longer it is, in half widths of the face
    double slant = 0;   // how much higher the eyes' outer corners are than the inner ones, in half widths of the face
    double brows = 1;   // how far they arch
    double mouth = 1;   // its width

    // How somebody looks at this moment.
    Mood mood = Mood::plain;
    double turn = .2;   // of the head, to the right; from .3 on a half profile
    double nod = 0;     // of the head, down
    Point gaze = {};    // from the player away, as shares of the iris
    double frown = 0;   // 1 stern, -1 touched
    double wry = 0;     // how much higher the mouth ends on the right
    double wing = 1;    // length of the tips in which a woman's lashes end
    double rouge = 0;   // red stage make-up, from the cheeks up around the eyes
};

// The turn of a head that looks at the player in the middle of its clip.
inline double glance(double aside, double phase) { return aside * (1 - .8 * pulse(phase)); }

Shape headShape(const Face& face);
Colour shadeOf(const Face& face);  // on its skin
// A place on the head, in half widths of the face: it moves as the head turns, and most in its middle. The outline stays.
Point onHead(const Face& face, double x, double y);
void face(Figure& figure, const Face& face);
void neck(Figure& figure, const Face& face, double shoulderY, double width);

// As long as it exists, what is drawn leans to the right about the face's middle: a head with its beard and hat.
class Leaning {
public:
    Leaning(Figure& figure, const Face& face, double angle);
    ~Leaning() { canvas.measure(upright); }
    Leaning(const Leaning&) = delete;
    Leaning& operator=(const Leaning&) = delete;

private:
    Layer& canvas;
    cairo_matrix_t upright;
};

// A soft spot of colour: how a painter's brush lays light, shade and blush on skin.
Drawing dab(Point at, double halfWidth, double halfHeight, Colour colour, double turn = 0);

}  // namespace art
