// A button that shows a running clip. While the button is pressed, the picture `down` replaces the clip, if there is
// one.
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

ClipButton& putGleaming(Node& into, const TouchClip&, Fn tapped);  // the clip pauses for two seconds before it repeats
