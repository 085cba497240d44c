// The pictures, clips and painted fonts of a pack by their names, and how each is drawn.
#pragma once

#include <map>
#include <string>
#include <string_view>

#include "media/paint/Text.h"

namespace art {

struct Wanted {
    Size size;
    std::string_view language = "eng";  // of the words in the picture
    int frame = 0;                      // of a clip
};

// Figures for amounts, each a picture of its own.
struct PaintedFont {
    Font font;
    // `at` is where the letter's left end and the middle of its capitals lie, as for `label`.
    std::function<void(cairo_t* c, const std::string& letter, Point at)> draw;
};

class Gallery {
public:
    using Draw = std::function<void(cairo_t* c, const Wanted& wanted)>;
    struct Work {
        Draw draw;
        int frames;  // 0: a single picture
    };

    void add(std::string_view name, Draw draw) { works.insert_or_assign(std::string(name), Work{std::move(draw), 0}); }
    // A button and its pressed twin, whose name ends with `ending`.
    template <class DrawInState>
    void addButton(std::string_view name, DrawInState draw, std::string_view ending = "_down");
    // The names of a clip's pictures are the prefix and a number.
    void addClip(std::string_view prefix, int frames, Draw draw) {
        works.insert_or_assign(std::string(prefix), Work{std::move(draw), frames});
    }

    void addFont(std::string_view name, PaintedFont font) {
        fonts.insert_or_assign(std::string(name), std::move(font));
    }

    // A file of words or settings, as it will stand in the pack.
    void addText(std::string_view name, std::string text) { texts.insert_or_assign(std::string(name), std::move(text)); }

    const Work* find(std::string_view name) const { return in(works, name); }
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
    std::map<std::string, Work, std::less<>> works;
};

template <class DrawInState>
void Gallery::addButton(std::string_view name, DrawInState draw, std::string_view ending) {
    for (bool pressed : {false, true})
        add(std::string(name) + std::string(pressed ? ending : ""),
            [=](cairo_t* c, const Wanted& wanted) { draw(c, wanted, pressed); });
}

}  // namespace art
