// A playing card, its middle at its place. Its pictures come from the game's pack: the face under the card's code.
#pragma once

#include "client/widget/cards/Squeeze.h"

#include <string>

class Card : public Node {
public:
    explicit Card(std::string_view flipSound = {});  // empty, and untouchable

    void createBack();                       // a back alone, until the server has named the card
    void createCard(std::string_view code);  // face down, in the place of the dummy; without a code it is empty
    void createBlackCard();

    // These do nothing to a card without a face.
    void flipCard();
    void closeCard();
    void straighten();  // upright again, however the player has turned it

    // Lets the player hold the card until he has peeled it open. One without a face counts as opened at once.
    void handOver(Fn opened);
    void takeBack();  // if the player still holds it: it turns over by itself, and counts as opened

    void createCount(int points);
    void removePoint();

protected:
    void touched(std::span<const Touch>) override;
    Rect touchArea() const override;  // also where its back is lifted

private:
    void flip(Node& from, Node& to);
    void sound() const;

    const std::string flipSound;
    Node &clipLayer, &cardBody, &front, &badge;
    Image *face = nullptr, *back = nullptr;
    std::optional<Squeeze> squeeze;
    Fn opened;
};
