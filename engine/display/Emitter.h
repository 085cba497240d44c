// Sparks, smoke and flying stones: many copies of one picture. One node draws them all.
#pragma once

#include "engine/display/Node.h"

#include <vector>

namespace pugi {
class xml_node;
}

// How the copies fly. A pack describes this in an element <emitter rate="90" life=".6" .../>; an attribute that is left
// out has the default below.
struct Spray {
    double rate = 0;                                 // particles a second
    double life = 1;                                 // seconds; each lives 60 to 100 % of it
    double width = 0, height = 0;                    // of the box around the emitter in which particles appear
    double speed = 0;                                // units a second; each has 40 to 100 % of it
    double angle = 0, spread = 360;                  // degrees, clockwise from the right; the whole fan
    double gravity = 0, spin = 0;                    // units a second squared; the most turns a second
    double size = 16, endSize = 16;                  // units
    Colour colour = 0xffffff, endColour = 0xffffff;  // particles fade out in the second half of their life
    bool additive = false;                           // light that adds up instead of covering

    static Spray from(pugi::xml_node);
};

class Emitter : public Node {
public:
    static constexpr std::size_t most = 500;  // the most particles at a time

    Emitter(const Spray&, Texture);

    void start(Clock&, double seconds = 0);  // 0: without end. After the end, the last particles live on
    std::size_t alive() const { return particles.size(); }

protected:
    void draw(Canvas&) const override;

private:
    struct Particle {
        float x, y, dx, dy, turn, spin, age, life;
    };
    void advance();
    void addParticle();

    const Spray spray;
    const Texture texture;
    std::vector<Particle> particles;
    Clock::Call running;
    double due = 0;     // the part of a particle that is still to come, since a tick adds only whole ones
    int ticksLeft = 0;  // below 0: the emitter has no end
};
