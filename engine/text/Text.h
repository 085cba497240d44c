// A text on the stage. It is only a view: no code may turn a shown text back into a number.
#pragma once

#include "engine/display/Node.h"

#include <memory>
#include <string>
#include <string_view>

enum class Align { start, centre, end };

struct TextStyle {
    // An outline around each letter, in units, so that numbers can be read on a colourful background. The pictures of
    // bitmap fonts already contain an outline.
    struct Edge {
        double width = 0;
        Colour colour = 0;
        bool operator==(const Edge&) const = default;
    };
    struct Shadow {
        double alpha = 0;  // 0: no shadow
        Colour colour = 0;
        double x = 0, y = 2;
        bool operator==(const Shadow&) const = default;
    };

    std::string font = "chineseFont";
    double size = 24;
    Colour colour = 0xffffff;
    Align across = Align::start, down = Align::start;
    bool wrap = false;
    bool markup = false;    // reads the text as `readMarkup` does
    double lineHeight = 0;  // distance from line to line; 0: as the font has it
    Edge edge = {};
    Shadow shadow = {};
    bool operator==(const TextStyle&) const = default;
};

class Text : public Node {
public:
    enum class Box { fixed, growsDown, growsBoth };

    explicit Text(std::string_view text = {}, TextStyle = {});  // the box grows with the text in both directions
    Text(std::string_view text, TextStyle, Size fixedBox);
    ~Text() override;

    const std::string& text() const;
    void text(std::string_view);  // takes no time if the text hasn't changed
    const TextStyle& style() const;
    void style(TextStyle);
    void colour(Colour);
    void box(Box, Size = {});

    Rect textBounds() const;  // the rectangle around the visible letters; correct at once, without waiting for a tick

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
