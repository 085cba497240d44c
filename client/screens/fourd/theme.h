// The lottery's words and controls. Each control is styled by the call that makes it, never by the application's theme.
#pragma once

#include "client/widget/put.h"
#include "engine/ui/Alert.h"
#include "engine/ui/Button.h"
#include "engine/ui/Picker.h"
#include "engine/ui/TextInput.h"
#include "records/fourd/FourDSkin.h"

namespace fourd {

std::string translate(std::string_view key);  // by the pack's table; the key itself where that lacks it

// A text on its style's picture. Too long a text gets smaller.
class Cell : public Node {
public:
    Cell(const Style&, const Area&, std::string_view text = {});

    void show(std::string_view);
    void ground(std::uint32_t colour, double opacity);  // `unfilled` leaves the picture

    // For cells that stay and go together: their texts then follow all their pictures, which saves two draw calls each.
    static void gatherWords(Node& table);

private:
    const Caption caption;
    Image& back;
    Text& words;
};

Button& putButton(Node& into, const Style&, std::string label, const Area&, Fn tapped);
ToggleButton& putToggle(Node& into, const Style&, std::string label, const Area&);
ToggleButton& putTick(Node& into, const Style&, std::string label, const Area&);
TextInput& putInput(Node& into, const Style&, const Area&);
void putEmblem(Node& into, const std::string& brand, const Area&);  // nothing for a provider that has none

// For the box that `Alert::show` returns, with so many buttons.
void styleQuestion(Alert&, int buttons);

// Shows an arrow and white words, or plain black ones.
void stylePicker(Picker&, const Area&, bool showIcon = false);

}  // namespace fourd
