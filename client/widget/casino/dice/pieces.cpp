/*
 * Puts pictures and faces by their middle, checks throws, and announces results for the shows and
 * trays of the dice tables.
 */
#include "client/widget/casino/dice/pieces.h"

#include "client/widget/casino/sounds.h"
#include "client/widget/put.h"

namespace tables {

Image& putByMiddle(Node& into, const Art& art, Spot middle) {
    auto& image = put(into, Placed{pictureOf(art), middle});
    // The pivot counts in the texture's own pixels, whatever size the art has. Rotation and scale
    // then work about the middle.
    image.pivot(image.texture().size().width / 2, image.texture().size().height / 2);
    return image;
}

Image& putFace(Node& into, const Art& ofFaces, Name face, Spot middle) {
    const std::string key = std::string(ofFaces.key) + std::string(face);
    return putByMiddle(into, {key, ofFaces.width, ofFaces.height}, middle);
}

std::optional<Throw> throwOf(const DiceSpec& dice, std::vector<std::string> faces) {
    // Checks before sorting, so a missing or empty face never gets a place among the others.
    if (std::ssize(faces) != dice.pieces || std::ranges::count(faces, "") > 0) return std::nullopt;
    if (dice.sorted) sortDice(faces);
    return Throw{std::move(faces)};
}

double announce(Node& into, const Art& ofFaces, Name face, Spot middle) {
    auto& sign = into.make<Node>();
    putFace(sign, ofFaces, face, {});
    sign.at(middle.x, middle.y);
    // Scales the node around the picture, so that the picture keeps its own scale.
    sign.scale(0);
    sign.scope().clock().tween(sign, 0.4, {{Property::scaleX, 1}, {Property::scaleY, 1}}, {.ease = backOut});
    const std::string call = std::string(faceCall) + std::string(face);
    playSound(call);
    return secondsOf(call);
}

}  // namespace tables
