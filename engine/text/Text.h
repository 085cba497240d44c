// A text on the stage. It is a view: nothing turns a shown text back into a number.
#pragma once

#include "engine/display/Node.h"

#include <memory>
#include <string>
#include <string_view>

enum class Align { start, centre, end };

struct TextStyle {
    // A line around each letter, in units, for figures on busy ground. Bitmap fonts have theirs painted in.
    struct Edge {
        double width = 0;
        Colour colour = 0;
        bool operator==(const Edge&) const = default;
    };
    struct Shadow {
        double alpha = 0;  // 0: none
        Colour colour = 0;
        double x = 0, y = 2;
        bool operator==(const Shadow&) const = default;
    };

    std::string font = "chineseFont";
    double size = 24;
    Colour colour = 0xffffff;
    Align across = Align::start, down = Align::start;
    bool wrap = false;
    bool markup = false;    // <b>, <i>, <br>, <font color size> and entities; unknown tags vanish, their text stays
    double lineHeight = 0;  // from line to line; 0: the font's
    Edge edge = {};
    Shadow shadow = {};
    bool operator==(const TextStyle&) const = default;
};

class Text : public Node {
public:
    enum class Box { fixed, growsDown, growsBoth };

    explicit Text(std::string_view text = {}, TextStyle = {});  // grows both ways
    Text(std::string_view text, TextStyle, Size fixedBox);
    ~Text() override;

    const std::string& text() const;
    void text(std::string_view);  // costs nothing if it hasn't changed
    const TextStyle& style() const;
    void style(TextStyle);
    void colour(Colour);
    void box(Box, Size = {});

    Rect textBounds() const;  // of the ink, exact at once, without a tick

    // Setting the size changes the text's box, and doesn't scale the letters.
    double width() const override;
    double height() const override;
    void width(double) override;
    void height(double) override;

protected:
    Rect contents() const override;
    void draw(Canvas&) const override;

private:
    struct State;
    std::unique_ptr<State> state;
};
