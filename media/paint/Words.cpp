/*
 * Reads a language file once, on first use, and pairs a requested text with a bold typeface,
 * storing the language and its mark flag so that `in` and `place` can later choose font and
 * position.
 */
#include "media/paint/Words.h"
#include "media/checkout.h"

#include <map>
#include <pugixml.hpp>
#include <stdexcept>

namespace art {

static const pugi::xml_document& languageFile() {
    // If loading throws, the static stays uninitialised and the next call tries again.
    static const pugi::xml_document file = [] {
        pugi::xml_document read;
        const auto path = checkout::texts() / "lang.xml";
        if (!read.load_file(path.c_str())) throw std::runtime_error("Can't read " + path.string());
        return read;
    }();
    return file;
}

Words wordsOf(std::string_view key, std::string_view language) {
    const std::string name(language);
    // pugixml returns null nodes for failed lookups, so an unknown language or key yields an empty
    // text, not an error.
    const auto texts = languageFile().child("language").find_child_by_attribute("lang", "name", name.c_str());
    const std::string text = texts.child(std::string(key).c_str()).text().get();
    if (language == "zh-cn") return {text, "Noto Sans CJK SC Bold", true, name};
    if (language == "th") return {text, "Noto Sans Thai ExtraBold", true, name};
    if (language == "vi") return {text, typeface::heavy, true, name};
    return {text, typeface::heavy, false, name};
}

Font Words::in(const Typeface& face, double size, double track) const { return face.at(size, track, language); }

Point Words::place(const Font& font, Point middle) const { return marked ? centred(text, font, middle) : middle; }

}  // namespace art
