// A domino, its middle at its place. Its pictures come from the game's pack: the face under the tile's code.
#pragma once

#include "engine/display/Image.h"
#include "rules/domino/Tile.h"

class Tile : public Node {
public:
    Tile();  // face down, until the server has named it

    void createCard(rules::domino::Tile);
    const std::optional<rules::domino::Tile>& face() const { return named; }

    void flipCard();   // turns the face up, if the server has named it
    void closeCard();  // turns the face down, and forgets it

private:
    void flip(Image& from, Image& to);

    std::optional<rules::domino::Tile> named;
    Image &front, &back;
};
