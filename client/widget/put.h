// Makes what records describe: pictures, texts, clips and buttons, added to a node at their places.
#pragma once

#include "client/widget/Buttons.h"
#include "engine/display/Clip.h"
#include "engine/text/Text.h"
#include "engine/ui/Skin.h"
#include "records/skins/Picture.h"

#include <optional>
#include <string_view>

Skin skinOf(const Picture&);
TextStyle styleOf(const Caption&);  // in the player's language

Image& put(Node& into, const Picture&, const Area& at);  // stretched to the area, or sliced
Image& put(Node& into, const Placed&);
Text& put(Node& into, const Caption&);  // the text of its key
Text& put(Node& into, const Caption&, std::string_view text);
void shrinkToBox(Text&);  // if it is wider: names have any length
Buttons& put(Node& into, const TouchPictures&);
Clip& put(Node& into, const ClipArt&, const Area& at, Clock&);  // running; from its first frame
