// A button that is a clip; pressed, it shows a picture of its own instead, if it has one.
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

ClipButton& putGleaming(Node& into, const TouchClip&, Fn tapped);  // it rests for two seconds before each gleam
