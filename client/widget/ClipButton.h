// A button that shows a running clip. If there is a picture `down`, it replaces the clip while the button is pressed.
#pragma once

#include "engine/display/Clip.h"
#include "engine/ui/Button.h"
#include "records/skins/WalletLobbySkin.h"

class ClipButton : public Button {
public:
    ClipButton(const ClipArt&, const Picture& down = {});

    const ClipArt art;
    Clip& clip() { return static_cast<Clip&>(*icon()); }

protected:
    void layOut() override;
};

// Adds a button whose clip pauses for two seconds before it repeats.
ClipButton& putPausingButton(Node& into, const TouchClip&, Fn tapped);
