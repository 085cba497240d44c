// The pictures and clips of a pack by their texture names, and how each is drawn.
#pragma once

#include <map>
#include <string>
#include <string_view>

#include "media/paint/Layer.h"

namespace art {

struct Wanted {
    Size size;
    std::string_view language = "eng";  // of the words in the picture
    int frame = 0;                      // of a clip
};

class Gallery {
public:
    using Draw = std::function<void(cairo_t* c, const Wanted& wanted)>;
    struct Work {
        Draw draw;
        int frames;  // 0: a single picture
    };

    void add(std::string_view name, Draw draw) { works.insert_or_assign(std::string(name), Work{std::move(draw), 0}); }
    // A button and its pressed twin, whose name has that ending.
    template <class DrawInState>
    void addButton(std::string_view name, DrawInState draw, std::string_view ending = "_down");
    // The names of a clip's pictures are the prefix and a number.
    void addClip(std::string_view prefix, int frames, Draw draw) {
        works.insert_or_assign(std::string(prefix), Work{std::move(draw), frames});
    }

    const Work* find(std::string_view name) const {
        const auto found = works.find(name);
        return found == works.end() ? nullptr : &found->second;
    }

private:
    std::map<std::string, Work, std::less<>> works;
};

template <class DrawInState>
void Gallery::addButton(std::string_view name, DrawInState draw, std::string_view ending) {
    for (bool pressed : {false, true})
        add(std::string(name) + std::string(pressed ? ending : ""),
            [=](cairo_t* c, const Wanted& wanted) { draw(c, wanted, pressed); });
}

}  // namespace art
