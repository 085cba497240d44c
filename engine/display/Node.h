// Everything on the screen is a node. The stage shows a tree of nodes; each node owns its children.
#pragma once

#include "engine/display/Touch.h"
#include "engine/draw/Canvas.h"
#include "engine/geometry.h"
#include "engine/motion/Clock.h"
#include "engine/motion/Scope.h"

#include <memory>
#include <optional>
#include <span>
#include <utility>
#include <vector>

class Stage;

class Node {
public:
    Node();
    virtual ~Node();
    Node(const Node&) = delete;
    Node& operator=(const Node&) = delete;

    // ---- the tree. Later children lie above earlier ones.
    template <class T>
    T& add(std::unique_ptr<T> child, Node* below = nullptr) {
        T& added = *child;
        insert(std::move(child), below);
        return added;
    }
    template <class T, class... Arguments>
    T& make(Arguments&&... arguments) {
        return add(std::make_unique<T>(std::forward<Arguments>(arguments)...));
    }
    // Removes the node from the tree with all its state, so that it can be added again.
    [[nodiscard]] std::unique_ptr<Node> take();
    void dispose();  // removes the node for good: its scopes close at once, and it is deleted at the end of the tick
    void clear();    // disposes all children
    void raise();
    void swapWith(Node& sibling);
    Node* parent() const { return parent_; }
    bool holds(const Node*) const;  // whether the node is this one, or lies anywhere below it in the tree
    std::span<const std::unique_ptr<Node>> children() const { return children_; }
    Stage* stage() const { return stage_; }  // null while the node isn't on the stage
    Scope& scope();

    // ---- place and look
    double x() const { return x_; }
    double y() const { return y_; }
    double scaleX() const { return scaleX_; }
    double scaleY() const { return scaleY_; }
    Angle skewX() const { return rare ? rare->skewX : Angle{}; }
    Angle skewY() const { return rare ? rare->skewY : Angle{}; }          // the angle by which the x axis tilts
    Angle rotation() const { return Angle::radians(rotation_.radians); }  // at most half a turn either way
    double alpha() const { return alpha_; }                               // multiplied into each child
    Point pivot() const { return {pivotX_, pivotY_}; }
    void x(double to) { x_ = float(to); }
    void y(double to) { y_ = float(to); }
    void at(double x, double y) { x_ = float(x), y_ = float(y); }
    void scaleX(double to) { scaleX_ = float(to); }
    void scaleY(double to) { scaleY_ = float(to); }
    void scale(double both) { scaleX_ = scaleY_ = float(both); }
    void skewX(Angle to) { needRare().skewX = to; }
    void skewY(Angle to) { needRare().skewY = to; }
    void rotation(Angle to) { rotation_.turnTo(to); }
    void alpha(double to) { alpha_ = float(to); }
    void pivot(double x, double y) { pivotX_ = float(x), pivotY_ = float(y); }
    void centrePivot();  // puts the pivot in the middle of the present contents; before these are built, at 0, 0

    // The size of the contents now, times the scale. Setting the size changes the scale; but a control or a sliced
    // image has a box of its own, and changes the size of that box.
    virtual double width() const;
    virtual double height() const;
    virtual void width(double);
    virtual void height(double);
    void size(double width, double height) { this->width(width), this->height(height); }

    double get(Property) const;  // `get` and `set` are for tweens
    double get(Tilt) const;      // in radians
    void set(Property, double);
    void set(Tilt, double radians);

    // Moves the node to `to` within `seconds`. From the beginning, touches find the node at `to`. So a quick player
    // hits the control that is coming, and not another one that still lies there.
    void slideIn(Point to, double seconds);

    bool visible() const { return visible_; }
    bool touchable() const { return touchable_; }
    bool touchAsOne() const { return touchAsOne_; }
    void visible(bool);
    // False: the node gets no touches. Those of a control go to its parent instead, such as a list. Those of a picture,
    // a label or a group go to whatever lies beneath it on the screen.
    void touchable(bool);
    void touchAsOne(bool);  // a touch of any child counts as a touch of this node
    // Nothing in this node costs money, so quick players needn't be kept from it. Screens that sell nothing set it.
    void harmless(bool to) { harmless_ = to; }
    bool harmless() const { return harmless_; }
    // Whoever taps on at this control wants the same again, also if it was switched off meanwhile, as SPIN and BACK are
    // during a round. Any other control then asks something new: who taps on at HIT wants one card.
    void goesOn(bool to) { goesOn_ = to; }
    bool goesOn() const { return goesOn_; }

    std::optional<Rect> clipRect() const { return rare ? rare->clip : std::nullopt; }
    void clipRect(std::optional<Rect>);  // in the node's own units, so it moves and turns with the node
    Tone tone() const { return rare ? rare->tone : Tone{}; }
    void tone(Tone);  // also changes the children
    Halo halo() const { return rare ? rare->halo : Halo{}; }
    void halo(Halo);  // draws eight shifted copies in one colour beneath the node

    // ---- measuring
    Rect bounds(const Node& space) const;  // of the node with all its children, in the units of another node
    Rect bounds() const;                   // of the node with all its children, in its parent's units
    Point toStage(Point own) const;
    Point toOwn(Point ofStage) const;  // while the node slides in, as if it had arrived already
    Matrix matrix() const {            // transforms the node's own units to the parent's
        if (!rare || (rare->skewX == Angle{} && rare->skewY == Angle{})) return turned(rotation_, rotation_);
        return turned(Direction(rotation() + rare->skewY), Direction(rotation() + rare->skewX));
    }
    // The node that a finger at this place would touch, or null. `evenOff`: a control that is switched off counts, too,
    // instead of what it stands in.
    Node* hit(Point own, bool evenOff = false);

    std::shared_ptr<const Scope::Life> lifeline();  // closed once the node is disposed

protected:
    virtual void build() {}  // called once, inside the add() that first brings the node on the stage
    virtual void shown() {}  // called each time the node comes on the stage, parents first
    virtual void hidden() {}
    // Called with the touches of all fingers in a tick. If a finger was lifted, what other fingers do after that comes
    // in a further call. The node that was touched is called first, then its parents. Before build(), this is called
    // once without touches, to find out whether a subclass overrides it.
    //
    // An override must not call this one: it marks the node as one that ignores touches.
    virtual void touched(std::span<const Touch>) { ignoresTouches_ = true; }
    // True: the mouse came over the node without being pressed. False: the mouse left the node, or was pressed.
    virtual void hovered(bool) {}
    // Positive `notches` turn the wheel down. If this returns false, the parent is called.
    virtual bool wheeled(int /*notches*/) { return false; }
    virtual void pressed(const KeyPress&) {}  // called for each key while the node has the focus
    virtual void focused(bool) {}
    virtual void layOut() {}  // called once at the end of a tick in which `askLayOut` was called
    void askLayOut();

    // The area that the node itself draws, without its children, in its own units.
    virtual Rect contents() const { return {}; }
    virtual void draw(Canvas&) const {}  // draws the node itself, without its children
    // The area that reacts to touches: small controls add a margin.
    virtual Rect touchArea() const { return contents(); }

private:
    friend class Stage;
    friend class Touches;
    friend class Renderer;
    struct Rare {  // properties that few nodes have
        std::optional<Rect> clip;
        Tone tone;
        Halo halo;
        Angle skewX, skewY;
        Point goal;  // where the node will be after sliding in
        Clock::Tween slidesIn;
        std::shared_ptr<Scope::Life> life;
        std::unique_ptr<Scope> scope;
        ~Rare();
    };
    Rare& needRare();
    void insert(std::unique_ptr<Node> child, Node* below);
    void enter(Stage&);  // puts the node and all below it on the stage, and builds those that are new
    void announce();     // calls shown() for this node and all below it
    void leave();        // takes the node and all below it off the stage, and calls hidden()
    void end();          // closes the scopes of this node and of all below it
    Matrix toRoot() const;
    Matrix touchMatrix() const;  // like `matrix`, but with the place that the node slides to
    Rect measure(const Matrix& toSpace) const;

    Matrix turned(const Direction& acrossBy, const Direction& downBy) const {
        const float a = scaleX_ * acrossBy.cosine, b = scaleX_ * acrossBy.sine;
        const float c = -scaleY_ * downBy.sine, d = scaleY_ * downBy.cosine;
        return {a, b, c, d, x_ - a * pivotX_ - c * pivotY_, y_ - b * pivotX_ - d * pivotY_};
    }

    // The fields that drawing reads come first, in the order in which it reads them, so that they lie in one cache
    // line.
    float x_ = 0, y_ = 0, pivotX_ = 0, pivotY_ = 0;  // these four are read at once
    float scaleX_ = 1, scaleY_ = 1;                  // read at once with the rotation's sine and cosine
    Direction rotation_;
    float alpha_ = 1;
    bool visible_ = true, touchable_ = true, touchAsOne_ = false;
    bool built_ = false, shown_ = false, disposed_ = false, askedLayOut_ = false;
    bool ignoresTouches_ = false;  // the node doesn't listen to touches
    bool harmless_ = false, goesOn_ = false;
    std::unique_ptr<Rare> rare;
    std::vector<std::unique_ptr<Node>> children_;
    Node* parent_ = nullptr;
    Stage* stage_ = nullptr;
};

// A pointer to a node that may be disposed meanwhile.
class NodeLink {
public:
    explicit NodeLink(Node* node = nullptr) : node(node), life(node ? node->lifeline() : nullptr) {}
    Node* get() const { return life && life->open ? node : nullptr; }
    // Whether the link has a node which isn't on the stage now, or is disposed.
    bool away() const { return life && (!life->open || !node->stage()); }

private:
    Node* node;
    std::shared_ptr<const Scope::Life> life;
};
