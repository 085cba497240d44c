// The parts of the dice tables. Each game has a file in games/, which defines `look()` and the lobby's `tile()` in a
// namespace with the game's name.
#pragma once

#include "media/paint/Texts.h"
#include "media/tables/dice/Creatures.h"
#include "media/tables/Die.h"
#include "media/tables/TableArt.h"
#include "rules/dice/bets.h"

namespace art::dice {

class Board;
struct Game;

// A line of the rules: a numbered step, or a bet with its odds and a throw that wins the bet.
struct Rule {
    Texts words;
    std::vector<std::string> areas = {};  // the bet that pays least, and the one that pays most
    std::vector<int> faces = {};
};

struct Page {
    Texts title;
    std::vector<Rule> rules;
};

struct Look : TableLook {
    std::function<void(Layer&)> scene;  // scenery behind the bets, in stage coordinates
    Tones field;                        // colours of a bet's field, from top to bottom
    void (*board)(const Board&);        // prints the bets

    // Draws a face for the cloth and for past throws, on 100 x 100 units. The face's creature, if there is one, is
    // drawn on top.
    std::function<void(cairo_t*, int face)> token;
    std::vector<Creature> creatures;

    // Adds the pictures that show the throw, and all others that only this game has.
    void (*addOwn)(Gallery&, const Game&);
    std::vector<Page> pages;
    std::vector<Look> otherTables = {};  // the looks of a shared game's further tables
};

std::string paidText(rules::dice::Odds);  // the odds after the commission

struct Game {
    const tables::TableSpec& spec;
    const tables::DiceSpec& dice;
    const Look& look;
    StageDrawing table = {};  // scenery and bets, which are also the background of the rules

    std::vector<rules::dice::Odds> oddsOf(std::string_view area) const;
    // True: winning fields light up; false: they keep their golden rims, and the other fields lose theirs.
    bool lightsWinners() const;
};

// Draws the faces of dice into one picture. Each creature is drawn only once, and copied for the next faces.
class Faces {
public:
    Faces(cairo_t* c, const Look& look, double largest);

    void token(int face, Point middle, double size) const;
    void bare(int face, Point middle, double size) const;  // draws the creature without the background of `token`
    void row(const std::vector<int>& faces, Point middle, double size, Point pitch) const;

private:
    cairo_t* c;
    const Look& look;
    const double largest;
    mutable std::map<int, Layer> creatures;  // the creatures drawn so far
};

// Draws the bets on the cloth, in the places that the record gives.
class Board {
public:
    Board(cairo_t* c, const Game& game, std::string_view language);

    std::vector<std::string> areas(std::string_view beginning) const;
    Area box(std::string_view area) const { return placeOf(game.spec, area, tables::boxOf); }

    Area field(std::string_view area) const;  // draws the bet's field and returns its area
    void field(const Area&, double corner = 7, const Tones* tones = nullptr, double rim = 3) const;
    void heading(const std::string& words, Point at, double size, double room) const;  // in the game's own typeface
    void print(const std::string& words, Point at, double size, double room = 900) const;
    void odds(std::string_view area, Point at, double size, double room = 120) const;
    // Draws the bet's name and odds.
    void caption(const Texts& name, std::string_view area, Point at, double size, double room) const;
    void singleOdds(const Texts& name, Point at, double size, double room) const;
    std::string say(const Texts& words) const { return in(words, language); }

    cairo_t* const c;
    const Game& game;
    const std::string_view language;
    const Faces faces;
};

void drawTable(cairo_t* c, const Game& game, std::string_view language);
void addRules(Gallery& gallery, const Game& game);

Page howToPlay(const Texts& round);  // `round` is the second step on the page
extern const Texts paysTitle, commissionRule;

}  // namespace art::dice
