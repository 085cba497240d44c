/*
 * Builds a button whose icon is a clip as large as the art, driven by the scope's clock.
 */
#include "client/widget/ClipButton.h"

#include "client/assets.h"
#include "client/widget/put.h"

#include <utility>

ClipButton::ClipButton(const ClipArt& art, const Picture& down) : art(art) {
    themed(false);
    look().down = skinOf(down);
    size(art.size.width, art.size.height);
    // `clip()` casts the icon to a Clip without a check, so the icon must remain a Clip.
    icon(std::make_unique<Clip>(assets.of(art.pack).frames(art.prefix), art.rate));
    clip().size(art.size.width, art.size.height);
    scope().clock().add(clip());
}

void ClipButton::layOut() {
    Button::layOut();
    clip().visible(!pressed() || !std::as_const(*this).look().down);
}

ClipButton& putPausingButton(Node& into, const TouchClip& look, Fn tapped) {
    auto& button = into.make<ClipButton>(look.clip, look.down);
    button.at(look.at.x, look.at.y);
    // The pause is frame 0, held for two seconds.
    button.clip().frameSeconds(0, 2);
    button.tapped.connect(into.scope(), std::move(tapped));
    return button;
}
