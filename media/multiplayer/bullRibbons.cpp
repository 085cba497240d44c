#include "media/multiplayer/bullRibbons.h"

#include "media/paint/Figure.h"
#include "media/paint/Texts.h"
#include "records/Bulls.h"
#include "rules/cards/bull.h"

namespace art {

using rules::bull::noBull, rules::bull::doubleBull;

static Texts nameOf(int bull) {
    if (bull == noBull) return {"No bull", "没牛", "Không bò", "Tanpa banteng", "ไม่มีวัว"};
    if (bull == doubleBull) return {"Double bull", "牛牛", "Bò đôi", "Banteng ganda", "วัวคู่"};
    return {"Bull #", "牛#", "Bò #", "Banteng #", "วัว #"};
}

void addBullRibbons(Gallery& gallery) {
    for (int bull = 0; bull < bullRibbons; ++bull)
        gallery.add(bullRibbon(bull), [bull](cairo_t* c, const Wanted& wanted) {
            const auto [width, height] = wanted.size;
            const Hue& silk = bull == doubleBull ? hue::red : bull >= 7 ? hue::violet : bull != noBull ? hue::green : hue::steel;
            Figure ribbon(c, wanted.size);
            ribbon.addPair(matter::silk, facet({{3, 12}, {34, 12}, {34, height - 3}, {3, height - 3}, {13, height / 2 + 4}}), silk.deep);
            ribbon.add(matter::silk, plate(18, 3, width - 36, height - 10, 5), glazed(-6, height, silk));
            if (bull == doubleBull) ribbon.add(matter::cast(metal::gold), drawn(plate(20, 5, width - 40, height - 14, 4), white, 2.4));
            place(c, ribbon.canvas, 1.5);
            const std::string name = in(nameOf(bull), wanted.language, bull);
            label(c, name, fitted(name, {typeface::heavy, 20}, Size{width - 48, height - 12}), {width / 2, height / 2 - 2},
                  {.fill = bull == doubleBull ? Tones{0xfff8c0, 0xffc83a} : Tones{0xffffff, 0xffffff}, .line = silk.deep * .5, .lineWidth = 2.4});
        });
}

}  // namespace art
