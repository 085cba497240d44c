/*
 * Builds a switch that reads its first position from the sound manager and then sets the volume to
 * 0 or 1 at each change.
 */
#include "client/widget/account/soundSwitch.h"

#include "client/assets.h"
#include "client/widget/put.h"
#include "engine/ui/Button.h"

void putSwitch(Node& into, const SwitchSkin& skin, SoundKind kind) {
    put(into, skin.title);
    auto& toggle = into.add(unthemed<ToggleButton>());
    toggle.look().up = skinOf(skin.off);
    toggle.look().selected = skinOf(skin.on);
    toggle.size(skin.on.size.width, skin.on.size.height);
    toggle.at(skin.at.x, skin.at.y);
    // Any volume above 0 counts as on. It is set before `changed` is connected, so a volume of 0.3
    // isn't raised to 1 just by opening the settings.
    toggle.selected(assets.soundManager.volume(kind) > 0);
    toggle.changed.connect(toggle.scope(), [kind](bool on) {
        clickSound();
        assets.soundManager.setSoundVolume(kind, on ? 1 : 0);
    });
}
