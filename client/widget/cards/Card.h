// A playing card, placed by its middle. Its pictures come from the game's pack, where a face has the card's code as its
// key.
#pragma once

#include "client/widget/cards/Squeeze.h"

#include <string>

class Card : public Node {
public:
    explicit Card(std::string_view flipSound = {});  // empty, and untouchable

    void createBack();                       // shows only a back, until the server has named the card
    void createCard(std::string_view code);  // adds the face, which lies face down; without a code nothing is visible
    void createBlackCard();

    // These do nothing to a card without a face.
    void flipCard();
    void closeCard();
    void straighten();  // turns the card upright again, however the player has turned it

    // Lets the player hold the card until he has peeled it open. A card without a face counts as opened at once.
    void handOver(Fn opened);
    void takeBack();  // if the player still holds the card, it turns over by itself and counts as opened

    void createCount(int points);
    void removePoint();

protected:
    void touched(std::span<const Touch>) override;
    Rect touchArea() const override;  // includes the lifted part of the back

private:
    void flip(Node& from, Node& to);
    void sound() const;

    const std::string flipSound;
    Node &clipLayer, &cardBody, &front, &badge;
    Image *face = nullptr, *back = nullptr;
    std::optional<Squeeze> squeeze;
    Fn opened;
};
