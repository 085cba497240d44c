// The lottery's words and controls. Each control is styled by the call that makes it, never by the application's theme.
#pragma once

#include "client/widget/put.h"
#include "engine/ui/Alert.h"
#include "engine/ui/Button.h"
#include "engine/ui/Picker.h"
#include "engine/ui/TextInput.h"
#include "records/fourd/FourDSkin.h"

namespace fourd {

std::string translate(std::string_view key);  // returns the pack's text for this key, or the key if the pack has none

// A text on the picture of its style. A text that is too long gets smaller letters.
class Cell : public Node {
public:
    Cell(const Style&, const Area&, std::string_view text = {});

    void show(std::string_view);
    void setBackground(std::uint32_t colour, double opacity);  // the colour `unfilled` keeps the picture

    // Draws the texts of all cells after all their pictures, which saves two draw calls for each cell. Only for cells
    // that are removed together.
    static void putTextsOnTop(Node& table);

private:
    const Caption caption;
    Image& back;
    Text& words;
};

Button& putButton(Node& into, const Style&, std::string label, const Area&, Fn tapped);
ToggleButton& putToggle(Node& into, const Style&, std::string label, const Area&);
ToggleButton& putTick(Node& into, const Style&, std::string label, const Area&);
TextInput& putInput(Node& into, const Style&, const Area&);
void putEmblem(Node& into, const std::string& brand, const Area&);  // if the provider has an emblem

// Styles the box that `Alert::show` returns. `buttons`: how many it has.
void styleQuestion(Alert&, int buttons);

// With `showIcon` the picker has an arrow and white words, otherwise plain black words.
void stylePicker(Picker&, const Area&, bool showIcon = false);

}  // namespace fourd
