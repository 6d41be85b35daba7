#pragma once
#include "game/data/api/bind_sheet.hpp"

namespace game::data {

/// A class, as the designers' spreadsheets name it.
struct SerializableType {
  std::string _typeFullName;
  bool operator==(const SerializableType&) const = default;
  BOOST_DESCRIBE_CLASS(SerializableType, (), (_typeFullName), (), ())
};

/// A table of a profile, by its row class.
struct ContainerSerializeModel {
  data::SerializableType SerializableType;
  /// The class without its namespace.
  std::string_view GetFileName() const;
  BOOST_DESCRIBE_CLASS(ContainerSerializeModel, (), (SerializableType), (), ())
};

struct ProfileModel {
  struct Text {
    std::string Value;
    BOOST_DESCRIBE_CLASS(Text, (), (Value), (), ())
  };
  Text Name;
  /// Two profiles with the same one are the same, whatever their names are.
  std::string GuidString;
  BOOST_DESCRIBE_CLASS(ProfileModel, (), (Name, GuidString), (), ())
};

struct SavePathModel {
  std::string Path;
  BOOST_DESCRIBE_CLASS(SavePathModel, (), (Path), (), ())
};

/// The set of tables that make up one database, and the folder of their files.
struct ProfileSerializeModel {
  data::ProfileModel ProfileModel;
  data::SavePathModel SavePathModel;
  std::vector<ContainerSerializeModel> _containerSerializeModels;

  const std::string& GetName() const { return ProfileModel.Name.Value; }
  /// Throws if it has no folder.
  std::string GetFilePath(std::string_view fileName) const;
  /// Makes its tables those of these row classes. What it has of them keeps its place, the others follow.
  void CleanRedundantOrAddNewContainerModel(const std::vector<SerializableType>& rows);

  BOOST_DESCRIBE_CLASS(ProfileSerializeModel, (), (ProfileModel, SavePathModel, _containerSerializeModels), (), ())
};

struct ProfileSerializeModels {
  std::vector<ProfileSerializeModel> _profiles;

  /// Unless the profile is there already.
  void Add(ProfileSerializeModel profile);

  BOOST_DESCRIBE_CLASS(ProfileSerializeModels, (), (_profiles), (), ())
};

/// The cells that a table takes in the designers' spreadsheets: "EnergyConfig!A1:B6".
std::string GetRange(const Sheet& sheet);

/// The tables of one profile. `profiles/ProfileSerializeModels.json` in the resources folder lists the profiles.
class SpreadSheetsDatabase final : public Implements<ISpreadSheetsDatabase> {
 public:
  /// Without such a profile there are no tables; the log tells.
  SpreadSheetsDatabase(std::filesystem::path resources, std::string_view profileName);

  std::string Read(const Sheet& sheet) const override;
  const ProfileSerializeModel& GetProfile() const { return _profile; }

 private:
  std::string ReadResource(std::string_view path) const;

  std::filesystem::path _resources;
  ProfileSerializeModel _profile;
};

}  // namespace game::data
