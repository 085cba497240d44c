/*
 * Moves and draws short-lived copies of one texture, as a `Spray` describes them. `start` puts
 * `advance` on a clock; each tick ages the particles, drops the dead and adds new ones until the
 * time is up, and the call cancels itself once the last particle is gone. `draw` changes nothing:
 * it derives size, colour and alpha from each particle's age.
 */
#include "engine/display/Emitter.h"

#include "engine/motion/Random.h"

#include <cmath>
#include <cstdlib>
#include <numbers>
#include <pugixml.hpp>

namespace {

constexpr float tickSeconds = 1.f / ticksPerSecond;

double randomBetween(double low, double high) { return low + (high - low) * randomUnit(); }

Colour blended(Colour from, Colour to, float share) {
    const auto part = [=](int shift) {
        return Colour(std::lerp(float(from >> shift & 255), float(to >> shift & 255), share)) << shift;
    };
    return part(16) | part(8) | part(0);
}

}  // namespace

Spray Spray::from(pugi::xml_node element) {
    Spray spray;
    const auto number = [&](double& value, const char* name) {
        const double read = element.attribute(name).as_double(value);
        // Comparisons with NaN are false, so NaN keeps the default, as do infinity and numbers
        // beyond the limit.
        if (std::abs(read) <= 1e5) value = read;
    };
    const auto colour = [&](Colour& value, const char* name) {
        if (const auto given = element.attribute(name)) value = Colour(std::strtoul(given.value(), nullptr, 16));
    };
    number(spray.rate, "rate"), number(spray.life, "life"), number(spray.speed, "speed");
    number(spray.width, "width"), number(spray.height, "height");
    number(spray.angle, "angle"), number(spray.spread, "spread");
    number(spray.gravity, "gravity"), number(spray.spin, "spin");
    number(spray.size, "size"), number(spray.endSize, "endSize");
    colour(spray.colour, "colour"), colour(spray.endColour, "endColour");
    spray.additive = element.attribute("additive").as_bool();
    return spray;
}

Emitter::Emitter(const Spray& spray, Texture texture) : spray(spray), texture(std::move(texture)) {
    touchable(false);
    // A rate of 90 and a life of .6 reserve room for 56 particles. The clamp comes before the
    // conversion, because a negative product would not fit an unsigned size.
    particles.reserve(std::size_t(std::clamp(spray.rate * spray.life + 2, 0., double(most))));
}

void Emitter::start(Clock& clock, double seconds) {
    ticksLeft = seconds > 0 ? int(std::ceil(seconds * ticksPerSecond)) : -1;
    // Starting again while the call is pending only sets a new duration, so the particles never
    // advance twice in a tick.
    if (!running.pending()) running = clock.after(1. / ticksPerSecond, scope().guard([this] { advance(); }), 0);
}

void Emitter::advance() {
    for (Particle& p : particles) {
        p.dy += float(spray.gravity) * tickSeconds;
        p.x += p.dx * tickSeconds, p.y += p.dy * tickSeconds;
        p.turn += p.spin * tickSeconds;
        p.age += tickSeconds;
    }
    std::erase_if(particles, [](const Particle& p) { return p.age >= p.life; });

    if (ticksLeft != 0) {
        // At 15 particles a second and 60 ticks, `due` grows by .25 a tick and every fourth tick
        // adds a particle. The remainder stays for the next tick.
        for (due += spray.rate / ticksPerSecond; due >= 1; --due) addParticle();
        if (ticksLeft > 0) --ticksLeft;
    } else if (particles.empty()) {
        running.cancel();
    }
}

void Emitter::addParticle() {
    // A life of 0 must not get in, since `draw` divides by it.
    if (particles.size() == most || spray.life <= 0) return;
    constexpr double pi = std::numbers::pi;
    const double angle = (spray.angle + spray.spread * randomBetween(-.5, .5)) * pi / 180;
    const double speed = spray.speed * randomBetween(.4, 1);
    // The picture starts out turned in its direction of flight. The factor from -1 to 1 lets
    // particles spin either way.
    particles.push_back({float(spray.width * randomBetween(-.5, .5)), float(spray.height * randomBetween(-.5, .5)),
                         float(speed * std::cos(angle)), float(speed * std::sin(angle)), float(angle),
                         float(2 * pi * spray.spin * randomBetween(-1, 1)), 0,
                         float(spray.life * randomBetween(.6, 1))});
}

void Emitter::draw(Canvas& canvas) const {
    if (!texture) return;
    // The sprite is a unit square around the origin, so the matrix below scales it to `size` and
    // turns it about its centre.
    Sprite sprite = texture.stretchedTo({-.5, -.5, 1, 1});
    for (const Particle& p : particles) {
        const float share = p.age / p.life, size = std::lerp(float(spray.size), float(spray.endSize), share);
        const Direction turn(Angle::radians(p.turn));
        sprite.colour = blended(spray.colour, spray.endColour, share);
        // Full until half of the life is over, then falling: at a share of .75 it is .5.
        sprite.alpha = std::min(1.f, 2 * (1 - share));
        canvas.draw(texture, sprite,
                    {size * turn.cosine, size * turn.sine, -size * turn.sine, size * turn.cosine, p.x, p.y},
                    spray.additive ? Blend::add : Blend::cover);
    }
}
