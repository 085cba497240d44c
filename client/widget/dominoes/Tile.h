// A domino. Its position is that of its middle. In the game's pack, the key of a face's picture is the name of the
// tile.
#pragma once

#include "engine/display/Image.h"
#include "rules/domino/Tile.h"

class Tile : public Node {
public:
    Tile();  // face down

    void createCard(rules::domino::Tile);
    const std::optional<rules::domino::Tile>& face() const { return named; }

    void flipCard();   // turns the face up, if `createCard` has set a face
    void closeCard();  // turns the face down, and forgets it

private:
    void flip(Image& from, Image& to);

    std::optional<rules::domino::Tile> named;
    Image &front, &back;
};
