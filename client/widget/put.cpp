/*
 * Turns the records' descriptions into live nodes. Each `put` creates a child of the node it is
 * given, sets its size and place, and returns a reference that the caller may adjust further.
 * Small converters work out skins and styles first. The shrinking functions measure a text in its
 * current style and then scale the font. `putButton` chooses among three kinds of button and
 * connects the tap in the same way for each.
 */
#include "client/widget/put.h"

#include "client/assets.h"
#include "client/global.h"
#include "engine/ui/Button.h"

#include <algorithm>

// The slice decides how the picture stretches. With both a width and a height it is cut into nine
// parts, with only one of them into three, and with neither it stretches as a whole. An empty
// picture gives an empty texture.
Skin skinOf(const Picture& picture) {
    const auto& [x, y, width, height] = picture.slice;
    Slices slices;
    if (width > 0 && height > 0)
        slices = Slices::nine({x, y, width, height});
    else if (width > 0)
        slices = Slices::three(x, width);
    else if (height > 0)
        slices = Slices::threeDown(y, height);
    return {.picture = picture ? texture(picture) : Texture{}, .slices = slices};
}

Align alignOf(Side side) {
    return side == Side::Left ? Align::start : side == Side::Centre ? Align::centre : Align::end;
}

// The outline grows with the caption's points, not with the size chosen for the language: 50
// points give an edge of 4.
TextStyle styleOf(const Caption& caption) {
    return {.font = caption.font.empty() ? global.FONT_NAME : std::string(caption.font),
            .size = double(caption.size.in(global.lang)),
            .colour = caption.colour,
            .across = alignOf(caption.side),
            .down = Align::centre,
            .edge = {.width = caption.outlined ? caption.size.points * 0.08 : 0, .colour = 0x1c0c04}};
}

Image& put(Node& into, const Picture& picture, const Area& at) {
    const Skin skin = skinOf(picture);
    auto& image = into.make<Image>(skin.picture, skin.slices);
    image.size(at.width, at.height);
    image.at(at.x, at.y);
    image.touchable(false);
    return image;
}

// Without a width in the record, the picture's own size is used. The height then comes from the
// picture too, even if the record gives one.
Image& put(Node& into, const Placed& placed) {
    const Extent size = placed.size.width > 0 ? placed.size : placed.picture.size;
    return put(into, placed.picture, {placed.at.x, placed.at.y, size.width, size.height});
}

Text& put(Node& into, const Caption& caption) {
    return put(into, caption, caption.key.empty() ? "" : langTranslate(caption.key));
}

Text& put(Node& into, const Caption& caption, std::string_view words) {
    auto& text = into.make<Text>(words, styleOf(caption), Size{caption.at.width, caption.at.height});
    text.at(caption.at.x, caption.at.y);
    text.touchable(false);
    return text;
}

// Multiplies the font size by box width over text width, but never enlarges it: a text 200 wide in
// a box of 150 gets 0.75 of its size. The inner `max` prevents a division by zero when the text is
// empty.
void shrinkToBox(Text& text) {
    TextStyle style = text.style();
    style.size *= std::min(1., text.width() / std::max(1., text.textBounds().width));
    text.style(style);
}

void shrinkToWidth(TextStyle& style, const std::string& text, double width) {
    style.size *= std::min(1., width / std::max(1., TextSize().of(text, style).width));
}

// The words are set before anything is measured, since the decision depends on how wide they are
// in the style the text has now.
void showFitted(Text& text, const Caption& caption, std::string_view words) {
    text.text(words);
    const double wide = text.textBounds().width, room = text.width();
    // A text may be 1% wider than its box. One that was shrunk earlier is left alone only while it
    // fills at least 97% of the box. In a box of 100, a shrunk text 98 wide stays as it is, but
    // one 90 wide is fitted anew and so can grow again.
    const bool shrunk = text.style().size < caption.size.in(global.lang);
    // An amount that counts keeps its size, though not all digits are equally wide.
    if (wide <= room * 1.01 && (!shrunk || wide >= room * 0.97)) return;
    // Goes back to the caption's full size first, because `shrinkToBox` can only make a text
    // smaller.
    text.style(styleOf(caption));
    shrinkToBox(text);
}

PictureButton& put(Node& into, const TouchPictures& pictures) {
    const AssetManager& media = assets.of(pictures.up.pack);
    auto& button = into.make<PictureButton>(PictureButton::Pair{
        media.texture(pictures.up.key), pictures.down.empty() ? Texture{} : media.texture(pictures.down)});
    button.mayEndOutside = pictures.mayEndOutside;
    button.scale(pictures.scale);
    if (pictures.mirrored) {
        // A negative scale flips the button around its pivot. With the pivot on the right edge,
        // the flipped button still extends to the right from its place: at x 10, with a width of
        // 80 and a scale of 1, it covers 10 to 90.
        button.scaleX(-pictures.scale);
        button.pivot(button.bounds(button).width, 0);
    }
    button.at(pictures.at.x, pictures.at.y);
    return button;
}

Clip& put(Node& into, const ClipArt& art, const Area& at, Clock& clock) {
    auto& clip = into.make<Clip>(assets.of(art.pack).frames(art.prefix), art.rate);
    clip.size(at.width, at.height);
    clip.at(at.x, at.y);
    clip.touchable(false);
    clock.add(clip);
    return clip;
}

void putOnce(Node& into, const ClipArt& art, const Area& at, Clock& clock, Fn gone) {
    Clip& clip = put(into, art, at, clock);
    clip.loops(false);
    // The clip is disposed of before `gone` runs, so `gone` must not use it, but may put something
    // else in its place.
    clip.complete.connect(clip.scope(), [&clip, gone = std::move(gone)] {
        clip.dispose();
        if (gone) gone();
    });
}

// Adds a button with the theme's look. Its size is fixed, so a long label gets smaller.
static Button& putThemed(Node& into, const TouchPictures& look) {
    // Kept free on each side of the label: a button 200 wide leaves 176 for the words.
    constexpr double edge = 12;
    auto& button = into.make<Button>(look.label.empty() ? "" : langTranslate(look.label));
    if (!look.style.empty()) button.addStyleName(std::string(look.style));
    button.validate();
    button.size(look.themed.width, look.themed.height);
    button.at(look.at.x, look.at.y);
    if (look.up) button.icon(texture(look.up));
    button.look().padding = {.bottom = 3};  // the picture's shadow
    TextStyle& label = button.look().label;
    // Wrapping is off, so the label has to fit on a single line.
    label.wrap = false;
    shrinkToWidth(label, button.label(), look.themed.width - 2 * edge);
    return button;
}

Button& putGrowing(Node& into, const TouchPictures& look) {
    auto& button = into.add(unthemed<Button>());
    button.look().up = skinOf(look.up);
    // The record gives only a key for the pressed picture, so it is looked up in the pack of the
    // normal one.
    button.look().down = skinOf({look.down, look.up.pack});
    button.look().pressedScale = look.pressedScale;
    button.size(look.up.size.width * look.scale, look.up.size.height * look.scale);
    button.at(look.at.x, look.at.y);
    return button;
}

Node& putButton(Node& into, const TouchPictures& look, Fn tapped, Click click) {
    // Moves `tapped` into the connection, so it may run only once in a call. The returns below
    // take exactly one branch each time.
    const auto wire = [&](auto& button) -> Node& {
        if (click == Click::heard) button.tapped.connect(button.scope(), clickSound);
        button.tapped.connect(button.scope(), std::move(tapped));
        return button;
    };
    if (look.themed.width > 0) return wire(putThemed(into, look));
    return look.pressedScale != 1 ? wire(putGrowing(into, look)) : wire(put(into, look));
}

// The click counts as a sound of the lobby. When a button leaves a game, the game's sounds are stopped, but the click
// must go on.
void clickSound() { assets.soundManager.playSfx(assets.assetsManager, "btn_click", SoundOf::lobby); }
