// Makes what records describe: pictures, texts, clips and buttons, added to a node at their places.
#pragma once

#include "client/widget/PictureButton.h"
#include "engine/display/Clip.h"
#include "engine/text/Text.h"
#include "engine/ui/Control.h"
#include "engine/ui/Skin.h"
#include "records/skins/Picture.h"

#include <optional>
#include <string_view>

class Button;

Skin skinOf(const Picture&);
Align alignOf(Side);
TextStyle styleOf(const Caption&);  // in the player's language

Image& put(Node& into, const Picture&, const Area& at);  // stretched to the area, or sliced
Image& put(Node& into, const Placed&);
Text& put(Node& into, const Caption&);  // with the text that the caption's key stands for
Text& put(Node& into, const Caption&, std::string_view text);
void shrinkToBox(Text&);                                   // if the text is wider than its box: names have any length
void showFitted(Text&, const Caption&, std::string_view);  // in the caption's size, or shrunk
PictureButton& put(Node& into, const TouchPictures&);
Clip& put(Node& into, const ClipArt&, const Area& at, Clock&);  // running; from its first frame

// The clip plays once, and then disappears.
void putOnce(Node& into, const ClipArt&, const Area& at, Clock&, Fn gone = {});

// A button of pictures that grows while it is pressed; the finger must be lifted over it.
Button& putGrowing(Node& into, const TouchPictures&);

// A button of the kind that the record describes.
enum class Click { heard, silent };
Node& putButton(Node& into, const TouchPictures&, Fn tapped, Click = Click::heard);
void clickSound();

// Makes a control that never takes the theme's look, for callers that set its whole look.
template <class Kind, class... Arguments>
std::unique_ptr<Kind> unthemed(Arguments&&... arguments) {
    auto control = std::make_unique<Kind>(std::forward<Arguments>(arguments)...);
    control->themed(false);
    return control;
}
