// A bonus stage in which the player picks covers. The server has decided the prizes: whichever cover the player touches
// shows the next prize of the server's list. Then the other covers show theirs, and the result stays until the player
// goes on.
#pragma once

#include "client/widget/slot/Playfield.h"
#include "records/slots/RevealSpec.h"

struct Picks {
    std::vector<slots::Prize> prizes;
    int won = 0;  // how many prizes are won, from the first on; the others are only shown
};

// Returns the prizes of the result's list. If that list is too short, or adds up to other money than is paid, returns
// instead one prize of each kind, with what the result itself has won.
Picks picksOf(const slots::RevealSpec&, const slots::DrawResult&);

class RevealStage : public Node {
public:
    RevealStage(const slots::RevealSpec&, Picks, Done);  // the stage disposes itself, then calls `Done`

protected:
    // ---- the course of the stage. Covers count from 0, in the record's order; picks count from 1.
    virtual void begin(Done);                          // shows the tips, and lasts until the player can pick
    virtual void open(int cover, int pick, Done);      // lasts until the cover's prize shows
    virtual void revealed(const slots::Prize&, Done);  // lasts until the player can pick again
    virtual void showResult(Done);                     // lasts until the player goes on
    virtual void showPrize(int cover, const slots::Prize&, bool won);

    const slots::Prize* reveal(int cover, bool won = true);  // shows the next prize; null: no more are left
    Node& playOver(int cover, const slots::Opening&, Done);  // the returned node scales around the cover's middle
    Clip& pictureOf(int cover) { return *covers[std::size_t(cover)].picture; }
    Point middleOf(int cover) const;
    void putResults(Node& panel) const;
    std::string written(const slots::PrizeKind&, Name form, Money) const;

    const slots::RevealSpec& spec;
    std::vector<int> closed;     // covers that are still closed, ascending
    std::vector<Money> tallies;  // what was won of each kind, in the order of the record's prizes

    void build() override;

private:
    struct Shown {
        PictureButton* button;
        Clip* picture;
    };
    void addCovers();
    void allowPicks(bool);
    void pick(int cover);
    void goOn();
    void showRest();
    void tally(const slots::Prize&);

    const Picks picks;
    const Done done;
    std::vector<Shown> covers;
    std::vector<Text*> tallyTexts;
    Node* hint = nullptr;      // the tips that stay
    int picked = 0, next = 0;  // next: index of the next prize in the list
    Steps steps{scope()};
};

// Opens a bonus stage over the game, with the prizes of the shown result.
template <class Stage = RevealStage>
void reveal(const Playfield& field, const slots::RevealSpec& spec, Done done) {
    field.screen.make<Stage>(spec, picksOf(spec, *field.round.shown), std::move(done));
}
