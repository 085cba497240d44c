// The pictures, clips and painted fonts of a pack: each has a name and a function that draws it.
#pragma once

#include <map>
#include <string>
#include <string_view>

#include "media/paint/Text.h"

namespace art {

struct Wanted {
    Size size;
    std::string_view language = "eng";  // for the words in the picture
    int frame = 0;                      // the number of a clip's frame, from 0
};

// A font for amounts. Each of its letters is painted as a picture.
struct PaintedFont {
    Font font;
    // `at` is the letter's left end, at half the height of capital letters, as in `label`.
    std::function<void(cairo_t* c, const std::string& letter, Point at)> draw;
};

class Gallery {
public:
    using Draw = std::function<void(cairo_t* c, const Wanted& wanted)>;
    struct Artwork {
        Draw draw;
        int frames;  // 0: a single picture
    };

    void add(std::string_view name, Draw draw) { works.insert_or_assign(std::string(name), Artwork{std::move(draw), 0}); }
    // Adds a button, and its picture when pressed. That picture's name ends in `ending`.
    template <class DrawInState>
    void addButton(std::string_view name, DrawInState draw, std::string_view ending = "_down");
    // The name of a clip's picture is the prefix and a number.
    void addClip(std::string_view prefix, int frames, Draw draw) {
        works.insert_or_assign(std::string(prefix), Artwork{std::move(draw), frames});
    }

    void addFont(std::string_view name, PaintedFont font) {
        fonts.insert_or_assign(std::string(name), std::move(font));
    }

    // Adds a text file to the pack, with words or settings.
    void addText(std::string_view name, std::string text) { texts.insert_or_assign(std::string(name), std::move(text)); }

    const Artwork* find(std::string_view name) const { return in(works, name); }
    const PaintedFont* findFont(std::string_view name) const { return in(fonts, name); }
    const std::string* findText(std::string_view name) const { return in(texts, name); }

private:
    template <class Map>
    static const typename Map::mapped_type* in(const Map& all, std::string_view name) {
        const auto found = all.find(name);
        return found == all.end() ? nullptr : &found->second;
    }

    std::map<std::string, PaintedFont, std::less<>> fonts;
    std::map<std::string, std::string, std::less<>> texts;
    std::map<std::string, Artwork, std::less<>> works;
};

template <class DrawInState>
void Gallery::addButton(std::string_view name, DrawInState draw, std::string_view ending) {
    for (bool pressed : {false, true})
        add(std::string(name) + std::string(pressed ? ending : ""),
            [=](cairo_t* c, const Wanted& wanted) { draw(c, wanted, pressed); });
}

}  // namespace art
