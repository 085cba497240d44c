#include "media/slots/SlotLook.h"

#include "media/slots/Games.h"

namespace art {

Hue SlotLook::glass() const { return {mix(base, white, .35), base * .5, base * .2}; }

Hue SlotLook::fieldGlass() const { return {glass().light, base * .3, base * .1}; }

const SlotLook* slotLook(std::string_view id) {
    static const std::vector<SlotLook> looks{slotVelmoriad(), slotCadrivex(), slotQuillomar(), slotLissoma(),
                                             slotGelvanor()};
    const auto found = std::find_if(looks.begin(), looks.end(), [&](const SlotLook& look) { return look.id == id; });
    return found == looks.end() ? nullptr : &*found;
}

}  // namespace art
