// Functions that create the pictures, texts, clips and buttons that a record describes, and add them to a node.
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
Text& put(Node& into, const Caption&);  // shows the text that belongs to the caption's key
Text& put(Node& into, const Caption&, std::string_view text);
void shrinkToBox(Text&);                                   // makes a text smaller if it is wider than its box
void showFitted(Text&, const Caption&, std::string_view);  // in the caption's size, or smaller if the text is too wide
void shrinkToWidth(TextStyle&, const std::string& text, double width);  // makes a style smaller if the text is wider
PictureButton& put(Node& into, const TouchPictures&);
Clip& put(Node& into, const ClipArt&, const Area& at, Clock&);  // the clip runs from its first frame

// The clip plays once, and then disappears.
void putOnce(Node& into, const ClipArt&, const Area& at, Clock&, Fn gone = {});

// A button made of pictures that grows while it is pressed. The finger must be lifted over the button.
Button& putGrowing(Node& into, const TouchPictures&);

enum class Click { heard, silent };
// Adds a themed button or one made of pictures, as the record says. `Click`: whether a tap plays the usual click.
Node& putButton(Node& into, const TouchPictures&, Fn tapped, Click = Click::heard);
void clickSound();

// Makes a control that never takes the theme's look, for callers that set the whole look themselves.
template <class Kind, class... Arguments>
std::unique_ptr<Kind> unthemed(Arguments&&... arguments) {
    auto control = std::make_unique<Kind>(std::forward<Arguments>(arguments)...);
    control->themed(false);
    return control;
}
