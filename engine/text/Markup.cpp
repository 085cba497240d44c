/*
 * Turns text with tags and entities into characters, a list of looks, and for each character the
 * index of its look. `Reader` repeatedly takes one tag, entity or character from the front of the
 * text. Open tags form a stack, each with the look that applies inside it. If the tags don't
 * match, `readMarkup` discards the result and `readPlain` takes the whole text literally, tags
 * included.
 */
#include "engine/text/Markup.h"

#include "engine/text/Utf8.h"

#include <algorithm>
#include <charconv>
#include <optional>

namespace {

constexpr std::size_t mostCharacters = 20'000;  // nobody reads longer texts, and laying them out would delay the tick

bool letter(char c) { return (c >= 'a' && c <= 'z') || (c >= 'A' && c <= 'Z'); }
bool blank(char c) { return c == ' ' || c == '\t' || c == '\n' || c == '\r'; }

template <class Number>
std::optional<Number> number(std::string_view digits, int base = 10) {
    Number value = 0;
    const auto [end, error] = std::from_chars(digits.data(), digits.data() + digits.size(), value, base);
    // All of the text must be a number that fits: "12px", an empty text and an overflow give
    // nothing.
    if (error != std::errc() || end != digits.data() + digits.size() || digits.empty()) return std::nullopt;
    return value;
}

// `attributes` points into the text being read, so a tag must not outlive that text.
struct Tag {
    std::string name;
    std::string_view attributes;
    bool closes = false;
};

// Removes a tag from the front of `rest`, and returns it. Returns nothing if the "<" starts no tag, or the tag never
// ends.
std::optional<Tag> takeTag(std::string_view& rest, bool& endless) {
    // In "a < b" no letter follows the "<", so it is ordinary text. In "</b>" the name starts at
    // 2.
    const bool closes = rest.size() > 1 && rest[1] == '/';
    const std::size_t start = closes ? 2 : 1;
    if (rest.size() <= start || !letter(rest[start])) return std::nullopt;
    const std::size_t end = rest.find('>');
    if (end == std::string_view::npos) {
        // `endless` tells an unfinished tag from a mere "<". In both cases `rest` is unchanged.
        endless = true;
        return std::nullopt;
    }
    std::string_view inside = rest.substr(start, end - start);
    rest.remove_prefix(end + 1);
    // Makes "br" of "<br/>".
    if (inside.ends_with('/')) inside.remove_suffix(1);
    const auto nameEnd = std::ranges::find_if(inside, blank) - inside.begin();
    return Tag{smallLetters(inside.substr(0, nameEnd)), inside.substr(nameEnd), closes};
}

// Returns the value of the first attribute with this name, or an empty text. `name` must be in
// lower case, as the keys are converted before they are compared.
std::string_view attribute(std::string_view attributes, std::string_view name) {
    while (!attributes.empty()) {
        const std::size_t equals = attributes.find('=');
        if (equals == std::string_view::npos) return {};
        std::string_view key = attributes.substr(0, equals);
        while (!key.empty() && blank(key.front())) key.remove_prefix(1);
        while (!key.empty() && blank(key.back())) key.remove_suffix(1);
        attributes.remove_prefix(equals + 1);
        while (!attributes.empty() && blank(attributes.front())) attributes.remove_prefix(1);

        const char quote = attributes.empty() ? ' ' : attributes.front();
        const bool quoted = quote == '"' || quote == '\'';
        if (quoted) attributes.remove_prefix(1);
        // A value without quotes ends at the next space. If the end is missing, the value is all
        // that remains.
        const std::size_t end = std::min(attributes.find(quoted ? quote : ' '), attributes.size());
        if (smallLetters(key) == name) return attributes.substr(0, end);
        // Skips the closing quote or space too; the limit is for a value that reaches the end of
        // the text.
        attributes.remove_prefix(std::min(end + 1, attributes.size()));
    }
    return {};
}

// A value that is missing or can't be read leaves the look as it was, inherited from the
// surrounding tag.
void applyFont(std::string_view attributes, LetterLook& look) {
    std::string_view colour = attribute(attributes, "color");
    if (colour.starts_with('#')) colour.remove_prefix(1);
    if (colour.starts_with("0x")) colour.remove_prefix(2);
    if (const auto value = number<Colour>(colour, 16)) look.colour = *value & 0xffffff;
    // "0", "-3" and "+3" change nothing, and 500 becomes 200.
    if (const auto size = number<int>(attribute(attributes, "size")); size && *size > 0)
        look.size = std::min(*size, 200);
}

// Removes an entity such as "&amp;" from the front of `rest`, and returns its character. If there is none, the "&"
// itself is removed and returned.
char32_t takeEntity(std::string_view& rest) {
    struct Named {
        std::string_view name;
        char32_t character;
    };
    constexpr Named known[] = {{"amp", '&'}, {"lt", '<'}, {"gt", '>'}, {"quot", '"'}, {"apos", '\''}, {"nbsp", 0xa0}};

    // The ";" must be among the first 12 characters, so a lone "&" isn't paired with a distant
    // one. For "&amp;" `end` is 4 and the name is "amp".
    const std::size_t end = rest.substr(0, 12).find(';');
    const std::string_view name = end == std::string_view::npos ? std::string_view{} : rest.substr(1, end - 1);
    std::optional<std::uint32_t> character;
    if (name.starts_with("#x") || name.starts_with("#X"))
        character = number<std::uint32_t>(name.substr(2), 16);
    else if (name.starts_with('#'))
        character = number<std::uint32_t>(name.substr(1));
    for (const Named& one : known)
        if (one.name == name) character = one.character;

    // Control characters, surrogates and numbers beyond Unicode are refused: "&#10;" appears as it
    // is written, not as a line break.
    const bool shown =
        character && *character >= 32 && *character <= 0x10ffff && (*character < 0xd800 || *character > 0xdfff);
    rest.remove_prefix(shown ? end + 1 : 1);
    return shown ? *character : U'&';
}

class Reader {
public:
    // The lowest entry has an empty name, which no closing tag matches. It is therefore never
    // popped, and `open.back()` always exists.
    Reader(const LetterLook& first, StyledText& into) : out(into), open{{"", first}} { setLook(first); }

    // Returns false if a tag was left open, or closed without being open.
    bool read(std::string_view rest) {
        while (!rest.empty()) {
            // Each round adds at most one character, so the size can't jump past the limit. Tags
            // that are still open don't matter once the text is cut.
            if (out.text.size() == mostCharacters) return true;
            bool endless = false;
            if (rest.front() == '&')
                add(takeEntity(rest));
            else if (rest.front() != '<')
                add(takeCharacter(rest));
            else if (const auto tag = takeTag(rest, endless)) {
                if (!apply(*tag)) return false;
            } else if (endless)
                return false;
            else
                add(takeCharacter(rest));
        }
        return open.size() == 1;
    }

private:
    struct Open {
        std::string name;
        LetterLook look;
    };

    bool apply(const Tag& tag) {
        if (tag.name == "br") {
            add('\n');
            return true;
        }
        // Unknown tags vanish, but the text between them stays.
        if (tag.name != "b" && tag.name != "i" && tag.name != "font") return true;
        if (tag.closes) {
            // Tags must close in reverse order: "<b><i>x</b>" fails at "</b>", because "i" is the
            // innermost.
            if (open.back().name != tag.name) return false;
            open.pop_back();
        } else {
            // Starts from the surrounding look, so nested tags add up.
            LetterLook look = open.back().look;
            if (tag.name == "b") look.bold = true;
            if (tag.name == "i") look.italic = true;
            if (tag.name == "font") applyFont(tag.attributes, look);
            open.push_back({tag.name, look});
        }
        setLook(open.back().look);
        return true;
    }

    // Every change appends a look, even a return to an earlier one. "a<b>b</b>c" has three looks,
    // and its letters have the indices 0, 1 and 2.
    void setLook(const LetterLook& look) { out.looks.push_back(look); }

    void add(char32_t character) {
        out.text.push_back(character);
        out.look.push_back(static_cast<std::uint32_t>(out.looks.size() - 1));
    }

    StyledText& out;
    std::vector<Open> open;
};

void clear(StyledText& out) {
    out.text.clear();
    out.look.clear();
    out.looks.clear();
}

}  // namespace

void readPlain(std::string_view text, const LetterLook& look, StyledText& out) {
    clear(out);
    out.looks.push_back(look);
    while (!text.empty() && out.text.size() < mostCharacters) out.text.push_back(takeCharacter(text));
    // `look` must be as long as `text`; here all characters share the only look.
    out.look.assign(out.text.size(), 0);
}

void readMarkup(std::string_view text, const LetterLook& first, StyledText& out) {
    clear(out);
    // `read` works on its own copy of the view, so `text` is still whole for the second attempt.
    if (!Reader(first, out).read(text)) readPlain(text, first, out);
}
