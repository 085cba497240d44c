// A button that plays a clip. While it is pressed, it shows the picture `down` instead, if there is one.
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

ClipButton& putGleaming(Node& into, const TouchClip&, Fn tapped);  // the button rests for two seconds before each gleam
