/*
 * Turns the sideways drag of a knob into a volume for one kind of sound. The knob's x runs from
 * `silentX` to `silentX + travel`, and a filled bar, if set, ends at the knob.
 */
#include "client/widget/VolumeKnob.h"

#include "client/assets.h"

#include <algorithm>
#include <cmath>

VolumeKnob::VolumeKnob(Texture texture, SoundKind kind, double silentX, double travel)
    : Image(std::move(texture)), kind(kind), silentX(silentX), travel(travel) {
    centrePivot();
    x(std::floor(silentX + assets.soundManager.volume(kind) * travel));
}

void VolumeKnob::setFilledBar(Node& bar) {
    filled = &bar;
    moveTo(x());
}

void VolumeKnob::moveTo(double to) {
    x(to);
    if (filled) filled->width(to - filled->x());
}

// Rounds to tenths: 0.37 becomes 4.2, then 4, then 0.4. The knob itself doesn't snap to these
// steps.
double VolumeKnob::volumeAt(double share) { return std::floor(share * 10 + 0.5) * 0.1; }

void VolumeKnob::touched(std::span<const Touch> touches) {
    if (touches.size() != 1 || touches[0].phase != Touch::moved) return;
    const double moved = parent()->toOwn(touches[0].at).x - parent()->toOwn(touches[0].before).x;
    moveTo(std::clamp(x() + moved, silentX, silentX + travel));
    assets.soundManager.setSoundVolume(kind, volumeAt((x() - silentX) / travel));
}
