// A field with the player's nickname, and a button that first lets the player edit the name and then saves it.
#pragma once

#include "engine/display/Node.h"
#include "engine/motion/Signal.h"
#include "records/skins/SettingsSkin.h"

class Text;
class TextInput;

class RenamePane : public Node {
public:
    explicit RenamePane(const RenameSkin& skin) : skin(skin) {}

    void setHidesInEditing(Node& group) { hidesInEditing = &group; }

protected:
    void build() override;

private:
    void buildField(double width);
    Node& putNameButton(const Picture&, std::string_view label, const Area& place, Fn tapped);
    void edit(bool);
    void save();

    const RenameSkin& skin;
    Node* hidesInEditing = nullptr;
    TextInput* name = nullptr;
    Node *editBtn = nullptr, *saveBtn = nullptr;
    Text* rule = nullptr;  // says which names are allowed; visible while the player edits the name
};
