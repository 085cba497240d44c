// A playing card. Its position is that of its middle. The pictures come from the game's pack, where the key of a face
// is the card's code.
#pragma once

#include "client/widget/cards/Squeeze.h"

#include <string>

class Card : public Node {
public:
    explicit Card(std::string_view flipSound = {});  // the new card shows nothing and can't be touched

    void createBack();  // shows a back, for a card whose face isn't known yet
    // Adds the face, but doesn't turn the card over. An empty code makes the card invisible.
    void createCard(std::string_view code);
    void createBlackCard();

    // `flipCard` and `closeCard` do nothing if the card has no face.
    void flipCard();
    void closeCard();
    void straighten();  // turns the card upright again if the player has turned it

    // Lets the player peel the card open, and then calls `opened`. A card without a face counts as open at once.
    void handOver(Fn opened);
    void takeBack();  // if the player hasn't opened the card yet, it turns over by itself and counts as open

    void createCount(int points);
    void removePoint();

protected:
    void touched(std::span<const Touch>) override;
    Rect touchArea() const override;  // includes the lifted part of the back

private:
    void flip(Node& from, Node& to);
    void playFlipSound() const;

    const std::string flipSound;
    Node &clipLayer, &cardBody, &front, &badge;
    Image *face = nullptr, *back = nullptr;
    std::optional<Squeeze> squeeze;
    Fn opened;
};
