// Adds a button to the bar of video poker. A tap counts wherever the finger is lifted.
#pragma once

#include "client/widget/put.h"
#include "engine/ui/Button.h"

namespace poker {

inline Button* putBarButton(Node& into, const TouchPictures& look, Fn pressed) {
    auto& button = static_cast<Button&>(putButton(into, look, std::move(pressed)));
    button.look().mayEndOutside = true;
    return &button;
}

}  // namespace poker
