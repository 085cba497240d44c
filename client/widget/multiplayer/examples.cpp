/*
 * Lays out pictures of cards in two ways: as rows in columns with a name beneath, and as a fan.
 * putPokerHands and putBulls only prepare lists of examples for putExamples, and putFanOfCards
 * does the same for putFan. Sizes and places are worked out here, and putCentred adds each
 * picture.
 */
#include "client/widget/multiplayer/examples.h"

#include <algorithm>
#include <cmath>

namespace multiplayer {

Names cardPictures(const Names& cards) {
    Names pictures;
    for (const std::string& card : cards) pictures.push_back(cardPicture(card));
    return pictures;
}

// Needs at least one example, as the room is divided by their number and the smallest name is
// looked up. With the default look it returns 67 + 34 + 10 = 111.
double putExamples(Node& into, const Area& room, const std::vector<Example>& examples, const ExampleLook& look) {
    constexpr double nameHigh = 34, gap = 10;
    const double width = room.width / double(examples.size());
    std::vector<Text*> names;
    for (double left = room.x; const auto& [name, pictures] : examples) {
        const double middle = left + width / 2;
        // Centres the row in its column: five pictures with a pitch of 23 start 46 to the left of
        // the middle.
        double x = middle - look.pitch * double(pictures.size() - 1) / 2;
        for (const std::string& picture : pictures)
            putCentred(into, picture, look.size, {std::exchange(x, x + look.pitch), room.y + look.size.height / 2});
        names.push_back(
            &putWords(into, name, {middle, room.y + look.size.height + nameHigh / 2}, width - gap, 19, 0xffe45c));
        left += width;
    }
    const auto sizeOf = [](const Text* name) { return name->style().size; };
    // putWords may have shrunk a long name to fit its column. All names then take the smallest
    // size, so that they look alike and still fit.
    const double smallest = sizeOf(*std::ranges::min_element(names, {}, sizeOf));
    for (Text* name : names) {
        TextStyle style = name->style();
        style.size = smallest;
        name->style(style);
    }
    return look.size.height + nameHigh + gap;
}

double putPokerHands(Node& into, const Area& room) {
    static const Names hands[] = {{"5H", "6H", "7H", "8H", "9H"},
                                  {"QS", "QH", "QC", "QD", "4C"},
                                  {"KS", "KH", "KD", "7C", "7S"},
                                  {"2D", "6D", "9D", "JD", "KD"},
                                  {"6S", "7H", "8C", "9D", "TS"}};
    std::vector<Example> examples;
    // The name is worked out from the cards themselves, so it can't disagree with the pictures.
    for (const Names& hand : hands) examples.push_back({nameOfHand(cardsOf(hand)), cardPictures(hand)});
    return putExamples(into, room, examples);
}

double putBulls(Node& into, const Area& room) {
    return putExamples(into, room,
                       {{"10 + 6 + 4,   5 + 2 = 7", cardPictures({"KS", "6H", "4C", "5D", "2S"})},
                        {"10 + 10 + 10,   4 + 6 = 10", cardPictures({"QH", "JS", "KD", "4H", "6C"})}},
                       {.pitch = 42});
}

// The pictures lie on a circle whose centre is `reach` below `middle`, and each is turned by its
// own angle. Five pictures stand at -26, -13, 0, 13 and 26 degrees. At a height of 100 the outer
// ones are about 75 to the side and 17 lower than the middle one.
void putFan(Node& into, const Names& pictures, Extent size, Spot middle) {
    constexpr double spread = 13;  // the angle between two neighbours, in degrees
    const double reach = size.height * 1.7;
    auto& fan = into.make<Node>();
    fan.touchable(false);
    fan.at(middle.x, middle.y);
    for (double turn = -spread * double(pictures.size() - 1) / 2; const std::string& picture : pictures) {
        const Angle angle = Angle::degrees(turn);
        const Spot at{reach * std::sin(angle.radians()), reach * (1 - std::cos(angle.radians()))};
        putCentred(fan, picture, size, at).rotation(angle);
        turn += spread;
    }
}

void putFanOfCards(Node& into, Spot middle, double scale) {
    const Extent size{cardBack.width * scale, cardBack.height * scale};
    putFan(into, cardPictures({"TS", "JS", "QS", "KS", "AS"}), size, middle);
}

}  // namespace multiplayer
