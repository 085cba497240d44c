#include "client/widget/slot/reels/Reel.h"

void Reel::spinStop(slots::Column to, double seconds, Done onLandingSound, Done onRest) {
    result = std::move(to);
    due = Ticker::current().now() + ticksOf(seconds);
    this->onLandingSound = std::move(onLandingSound);
    this->onRest = std::move(onRest);
}

bool Reel::isDue() const { return result.ring && Ticker::current().now() >= due; }

void Reel::drawCell(Canvas& canvas, const Texture& texture, double width, double top, double bottom,
                    bool bright) const {
    Sprite sprite = texture.stretchedTo({0, top, width, bottom - top});
    // The colours of a dimmed symbol are multiplied, so that dark parts don't turn black. They aren't turned grey,
    // since faces would look dead.
    if (dimmed) sprite.colour = 0x8890a8;
    canvas.draw(texture, sprite);
    if (!bright) return;
    sprite.alpha *= 0.6F;
    canvas.draw(texture, sprite, {}, Blend::add);
}
